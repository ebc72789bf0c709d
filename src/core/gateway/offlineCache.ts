import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import { defaultShouldDehydrateQuery, type Query } from '@tanstack/react-query';
import type { PersistQueryClientOptions } from '@tanstack/react-query-persist-client';
import { device } from 'platform/device';
import { storage } from 'platform/storage';

export const OFFLINE_CACHE_KEY = 'KOVA_OFFLINE_CACHE';

/** Their answers hold passwords and codes, which plain storage must never see. */
const secretOperations: readonly unknown[] = ['WirelessConfigurations'];

const isStorable = (query: Query) =>
  defaultShouldDehydrateQuery(query) && !secretOperations.includes(query.queryKey[0]);

export const offlineCache: Omit<PersistQueryClientOptions, 'queryClient'> = {
  persister: createAsyncStoragePersister({ storage, key: OFFLINE_CACHE_KEY }),
  buster: device.version,
  dehydrateOptions: { shouldDehydrateQuery: isStorable, shouldDehydrateMutation: () => false },
};
