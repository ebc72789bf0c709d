import type { PropsWithChildren } from 'react';

export const AppStatusCheck = ({ children }: PropsWithChildren) => children;
