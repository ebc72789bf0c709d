import type { PropsWithChildren } from 'react';

export const ScriptBundleSwitcher = ({ children }: PropsWithChildren) => children;
