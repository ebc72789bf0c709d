import { ErrorLayout, LoadingLayout } from 'design/status';
import type { PropsWithChildren } from 'react';
import type { FrameState } from './decideFrameState';

type Props = PropsWithChildren<{ state: FrameState; retry?: () => void }>;

export function FrameBody({ state, retry, children }: Props) {
  if (state === 'loading') return <LoadingLayout />;
  if (state === 'error') return <ErrorLayout onPress={retry} />;
  return children;
}
