import type { PropsWithChildren } from 'react';

export const CorvaneActivation = ({ children }: PropsWithChildren) => children;
