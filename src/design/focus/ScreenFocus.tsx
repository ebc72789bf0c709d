import type { PropsWithChildren } from 'react';

/** A no-op on phones, where the operating system moves the screen reader to a new screen. */
export const ScreenFocus = ({ children }: PropsWithChildren) => children;
