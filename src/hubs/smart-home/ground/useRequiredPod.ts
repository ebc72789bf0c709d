import { PageVariantLiteContext } from 'content/page/PageVariantLite';
import { useContext, useEffect } from 'react';

/** A pod of the screen's page. That it is missing is reported once, not at each draw. */
export function useRequiredPod(podKey: string) {
  const { getPodByKey } = useContext(PageVariantLiteContext).helpers;
  useEffect(() => void getPodByKey(podKey, true), [getPodByKey, podKey]);
  return getPodByKey(podKey);
}
