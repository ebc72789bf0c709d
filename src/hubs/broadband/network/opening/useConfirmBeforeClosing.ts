import { useCorvNavigation } from './useCorvNavigation';

/**
 * Returns the props for a `CmsModal` in a flow. The back arrow goes back immediately. The close
 * button first asks for confirmation, with the text of a content pod.
 */
export function useConfirmBeforeClosing(podKey = '.alert') {
  const { goBack, close } = useCorvNavigation();
  return { onGoBackHandle: () => goBack(), alertPod: { podKey, onConfirm: close } };
}
