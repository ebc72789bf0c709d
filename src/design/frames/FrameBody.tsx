import { ErrorLayout, LoadingLayout, OfflineWarning } from 'design/status';
import type { PropsWithChildren } from 'react';
import type { FrameState } from './decideFrameState';

type Props = PropsWithChildren<{ state: FrameState; error?: unknown; retry?: () => void }>;

export function FrameBody({ state, error, retry, children }: Props) {
  if (state === 'offline') return <OfflineWarning retryFunction={retry} />;
  if (state === 'loading') return <LoadingLayout />;
  if (state === 'error') return <ErrorLayout error={error} onPress={retry} />;
  return children;
}
