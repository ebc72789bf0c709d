import type { PropsWithChildren } from 'react';

export const StoriesProvider = ({ children }: PropsWithChildren) => children;
