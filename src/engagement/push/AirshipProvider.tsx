import type { PropsWithChildren } from 'react';

export const AirshipProvider = ({ children }: PropsWithChildren) => children;
