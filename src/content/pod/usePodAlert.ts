import { CmsPageVariantContext, type FieldData } from 'content/page/CmsPageVariantContext';
import { findByKey, selectPodByKey } from 'content/page/findContent';
import type { ContentPod } from 'core/content';
import { elements } from 'helpers/analyticsKeys';
import { showAlert } from 'platform/alert';
import { useCallback, useContext, useLayoutEffect, useRef } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { processText } from './processText';

/** An alert whose content comes from a pod. `title` and `body` replace the texts of the pod. */
export type AlertPod = { podKey: string; title?: string; body?: string };

/**
 * Shows an alert whose content comes from the pod with this full key. Without a key, calls
 * `onConfirm` at once.
 */
export type ShowPodAlert = (
  alert: string | AlertPod | undefined,
  onConfirm: () => void,
  analyticsSection?: string,
  confirmElement?: string,
) => void;

export const getAlertButtons = (pod?: ContentPod) => ({
  cancel: findByKey(pod?.cta, `${pod?.key}.cancel`)?.text ?? '',
  confirm: findByKey(pod?.cta, `${pod?.key}.confirm`)?.text ?? '',
});

export function usePodAlert(fieldData?: FieldData) {
  const { pageVariant } = useContext(CmsPageVariantContext);
  const { trackPress } = useAnalytics();

  // Inline `fieldData` is a new object on each render. As a dependency it would also change the
  // callback and the pod's helpers on each render, so a ref holds it instead.
  const latest = useRef({ pageVariant, fieldData, trackPress });
  useLayoutEffect(() => {
    latest.current = { pageVariant, fieldData, trackPress };
  });

  return useCallback<ShowPodAlert>((alert, onConfirm, section, element = elements.continue) => {
    if (!alert) return onConfirm();

    const { pageVariant, fieldData, trackPress } = latest.current;
    const { podKey, ...texts } = typeof alert === 'string' ? { podKey: alert } : alert;
    const pod = selectPodByKey(pageVariant, podKey);
    const { cancel, confirm } = getAlertButtons(pod);
    const title = texts.title ?? processText(pod, 'heading', fieldData);
    showAlert(title, texts.body ?? processText(pod, 'body', fieldData), [
      { text: cancel, style: 'cancel', onPress: () => trackPress(section, elements.cancel) },
      {
        text: confirm,
        onPress() {
          trackPress(section, element);
          onConfirm();
        },
      },
    ]);
  }, []);
}
