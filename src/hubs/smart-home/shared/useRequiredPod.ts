import { PageVariantLiteContext } from 'content/page/PageVariantLite';
import { useContext, useEffect } from 'react';

/**
 * Returns a pod of the screen's content page. Reports a missing pod once, and not at each render.
 */
export function useRequiredPod(podKey: string) {
  const { getPodByKey } = useContext(PageVariantLiteContext).helpers;
  useEffect(() => void getPodByKey(podKey, true), [getPodByKey, podKey]);
  return getPodByKey(podKey);
}
