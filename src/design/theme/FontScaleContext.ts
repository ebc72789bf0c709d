import { createContext } from 'react';

/** Overrides the user's font scale in tests. */
export const FontScaleContext = createContext<number | undefined>(undefined);
