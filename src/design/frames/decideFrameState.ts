type Facts = { isConnected: boolean; isLoading: boolean; isError: boolean };

export type FrameState = 'offline' | 'loading' | 'error' | 'content';

/** Decides what a screen shows. Content that has already loaded stays visible while offline. */
export function decideFrameState({ isConnected, isLoading, isError }: Facts): FrameState {
  if (!isConnected && (isLoading || isError)) return 'offline';
  if (isLoading) return 'loading';
  return isError ? 'error' : 'content';
}
