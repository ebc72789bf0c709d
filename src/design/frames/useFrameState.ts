import { useIsConnected } from 'platform/network/useIsConnected';
import { decideFrameState } from './decideFrameState';

export function useFrameState(load: { isLoading: boolean; isError: boolean }) {
  const { isConnected } = useIsConnected();
  return decideFrameState({ isConnected, ...load });
}
