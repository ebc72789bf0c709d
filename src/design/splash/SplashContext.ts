import { createContext } from 'react';

/** True while the splash covers the app. */
export const SplashContext = createContext(false);
