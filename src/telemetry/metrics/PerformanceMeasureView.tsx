import type { PropsWithChildren } from 'react';

type Props = PropsWithChildren<{ id?: string; isLoading: boolean }>;

export const PerformanceMeasureView = ({ children }: Props) => children;
