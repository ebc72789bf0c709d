import type { PropsWithChildren } from 'react';

export type ScreenFocusProps = PropsWithChildren<{
  /** True if another screen of the stack is open above this one. */
  isCovered: boolean;
}>;

/** A no-op on phones, where the operating system moves the screen reader to a new screen. */
export const ScreenFocus = ({ children }: ScreenFocusProps) => children;
