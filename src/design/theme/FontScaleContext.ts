import { createContext } from 'react';

/** Overrides the user's font scale, to test the app with another text size. */
export const FontScaleContext = createContext<number | undefined>(undefined);
