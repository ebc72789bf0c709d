import { createContext, useContext } from 'react';

export type PlatformAnswer = 'awaited' | 'failed' | 'known';

export const PlatformAnswerContext = createContext<PlatformAnswer>('known');

/**
 * The app opens without the platform's answers if they are slow or fail. Until they are known,
 * `useCorvane` tells what was stored: after a sign-in, no Wi-Fi pack and a hub that is not ready.
 */
export const usePlatformAnswer = () => useContext(PlatformAnswerContext);
