import { alerts } from 'config/copy/alerts';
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

/**
 * Returns the texts of an alert. If editors have left out its question, the customer could not know
 * what the buttons mean, so the app asks one.
 */
export function getAlertTexts(pod?: ContentPod, fieldData?: FieldData) {
  const body = processText(pod, 'body', fieldData);
  const getButtonText = (key: string) =>
    findByKey(pod?.cta, `${pod?.key}.${key}`)?.text || undefined;
  return {
    title: processText(pod, 'heading', fieldData) || (body ? '' : alerts.question),
    body,
    cancel: getButtonText('cancel'),
    confirm: getButtonText('confirm'),
  };
}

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
    const { podKey, ...ownTexts } = typeof alert === 'string' ? { podKey: alert } : alert;
    const pod = selectPodByKey(pageVariant, podKey);
    const { title, body, cancel, confirm } = { ...getAlertTexts(pod, fieldData), ...ownTexts };
    showAlert(title, body, [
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
