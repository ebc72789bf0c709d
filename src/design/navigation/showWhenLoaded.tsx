import { LoadingLayout } from 'design/status';
import { type PropsWithChildren, Suspense } from 'react';

/** Screens arrive with the first visit to their hub. */
export const showWhenLoaded = ({ children }: PropsWithChildren) => (
  <Suspense fallback={<LoadingLayout />}>{children}</Suspense>
);
