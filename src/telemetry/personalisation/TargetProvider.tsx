import type { PropsWithChildren } from 'react';

export const TargetProvider = ({ children }: PropsWithChildren) => children;
