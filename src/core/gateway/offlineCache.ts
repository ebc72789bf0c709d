import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import type { Query } from '@tanstack/react-query';
import type { PersistQueryClientOptions } from '@tanstack/react-query-persist-client';
import { device } from 'platform/device';
import { storage } from 'platform/storage';
import { secretOperations } from './secretOperations';

export const OFFLINE_CACHE_KEY = 'KOVA_OFFLINE_CACHE';

/** The basket ends with its sales session, which a stored one would outlive. */
const neverStored = [...secretOperations, 'FetchBasket'];

/** Everyone with the device can read what is stored. A failed request carries its token along. */
const isStorable = ({ queryKey, state }: Query) =>
  state.status === 'success' && !state.fetchFailureReason && !neverStored.includes(queryKey[0]);

export const offlineCache: Omit<PersistQueryClientOptions, 'queryClient'> = {
  persister: createAsyncStoragePersister({ storage, key: OFFLINE_CACHE_KEY }),
  buster: device.version,
  dehydrateOptions: { shouldDehydrateQuery: isStorable, shouldDehydrateMutation: () => false },
};
