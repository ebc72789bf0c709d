import { createContext, useContext } from 'react';

export type PlatformStatus = 'pending' | 'failed' | 'known';

export const PlatformStatusContext = createContext<PlatformStatus>('known');

/**
 * Returns whether the platform has responded, because the app also opens if the platform is slow or
 * fails. Until the responses are known, `useCorvane` returns the values for a customer without the
 * Wi-Fi pack whose hub is not ready.
 */
export const usePlatformStatus = () => useContext(PlatformStatusContext);
