type Facts = { isConnected: boolean; isLoading: boolean; isError: boolean };

export type FrameState = 'offline' | 'loading' | 'error' | 'content';

/** What a customer can see already stays when the network goes away. */
export function decideFrameState({ isConnected, isLoading, isError }: Facts): FrameState {
  if (!isConnected && (isLoading || isError)) return 'offline';
  if (isLoading) return 'loading';
  return isError ? 'error' : 'content';
}
