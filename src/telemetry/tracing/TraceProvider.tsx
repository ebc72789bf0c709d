import type { PropsWithChildren } from 'react';

export const TraceProvider = ({ children }: PropsWithChildren) => children;
