import { createContext, useContext } from 'react';

export type PlatformStatus = 'pending' | 'failed' | 'known';

export const PlatformStatusContext = createContext<PlatformStatus>('known');

/**
 * The app opens without the platform's answers if they are slow or fail. Until they are known,
 * `useCorvane` reads like a customer without the Wi-Fi pack whose hub is not ready.
 */
export const usePlatformStatus = () => useContext(PlatformStatusContext);
