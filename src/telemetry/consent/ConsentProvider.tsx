import type { PropsWithChildren } from 'react';

export const ConsentProvider = ({ children }: PropsWithChildren) => children;
