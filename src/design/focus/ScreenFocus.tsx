import type { PropsWithChildren } from 'react';

/** Phones take their screen readers to a new screen by themselves. */
export const ScreenFocus = ({ children }: PropsWithChildren) => children;
