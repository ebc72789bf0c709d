import { useCorvNavigation } from './useCorvNavigation';

/** For a `CmsModal` in a flow: its arrow goes back at once, its cross asks in the words of a pod. */
export function useConfirmBeforeClosing(podKey = '.alert') {
  const { goBack, close } = useCorvNavigation();
  return { onGoBackHandle: () => goBack(), alertPod: { podKey, onConfirm: close } };
}
