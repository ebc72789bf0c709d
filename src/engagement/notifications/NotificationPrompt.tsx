import type { PropsWithChildren } from 'react';

export const NotificationPrompt = ({ children }: PropsWithChildren) => children;
