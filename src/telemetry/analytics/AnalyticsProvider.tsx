import type { PropsWithChildren } from 'react';

export const AnalyticsProvider = ({ children }: PropsWithChildren) => children;
