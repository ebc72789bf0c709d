import type { PropsWithChildren } from 'react';

export const LivePersonProvider = ({ children }: PropsWithChildren) => children;
