import { createContext, useContext } from 'react';

export type PlatformStatus = 'pending' | 'failed' | 'known';

export const PlatformStatusContext = createContext<PlatformStatus>('known');

/**
 * Returns whether the home Wi-Fi platform has responded. The app also opens if the platform is slow
 * or fails. Until the platform has responded, `useCorvane` returns default values: no Wi-Fi pack,
 * and a hub that is not ready.
 */
export const usePlatformStatus = () => useContext(PlatformStatusContext);
