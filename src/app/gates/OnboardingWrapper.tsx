import type { PropsWithChildren } from 'react';

export const OnboardingWrapper = ({ children }: PropsWithChildren) => children;
