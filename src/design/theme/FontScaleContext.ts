import { createContext } from 'react';

/** A font scale in place of the user's own, to see the app through their eyes. */
export const FontScaleContext = createContext<number | undefined>(undefined);
