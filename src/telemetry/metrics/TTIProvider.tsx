import type { PropsWithChildren } from 'react';

export const TTIProvider = ({ children }: PropsWithChildren) => children;
