import type { PropsWithChildren } from 'react';

export const UmlautProvider = ({ children }: PropsWithChildren) => children;
