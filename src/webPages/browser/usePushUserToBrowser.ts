import { useQueryClient } from '@tanstack/react-query';
import { environmentUrl } from 'config/urls';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { sections } from 'helpers/analyticsKeys';
import { EventAction } from 'helpers/events';
import { showAlert } from 'platform/alert';
import { useCallback, useRef } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { redactAddress } from 'telemetry/redaction/redactAddress';
import { getRemoteContentOrDefaults } from './getRemoteContentOrDefaults';
import { leaveForBrowser } from './leaveForBrowser';
import { refetchOnReturn } from './refetchOnReturn';

/** Milliseconds after which an alert certainly covers the screen. */
const ALERT_DELAY = 1000;

/**
 * Opens addresses in the system browser, after the customer has agreed to leave the app.
 * `pushUserToBrowser` returns false if an earlier alert has been covering the screen, so that the
 * customer cannot have pressed anything.
 */
export function usePushUserToBrowser() {
  const { emitEvent } = useDataLayer();
  const { trackPress } = useAnalytics();
  const queryClient = useQueryClient();
  const askedAt = useRef<number>(undefined);

  const pushUserToBrowser = useCallback(
    (
      address: string,
      title?: string,
      message?: string,
      cancelText?: string,
      okText?: string,
      hideAlert?: boolean,
    ) => {
      const defaults = getRemoteContentOrDefaults(address);
      const destination = environmentUrl(address);
      const reported = { url: redactAddress(destination) };
      emitEvent(EventAction.APP_EVENT, 'url-pushed-to-browser', reported);

      function leave() {
        leaveForBrowser(destination);
        refetchOnReturn(queryClient, destination);
      }

      if (hideAlert ?? defaults.hideAlert) {
        leave();
        return true;
      }
      if (askedAt.current !== undefined) return Date.now() - askedAt.current < ALERT_DELAY;

      const answer = (element: 'cancel' | 'continue') => () => {
        askedAt.current = undefined;
        trackPress(sections.pushUserToBrowserAlert, element, reported);
        if (element === 'continue') leave();
      };
      askedAt.current = Date.now();
      showAlert(title ?? defaults.title, message ?? defaults.message, [
        { text: cancelText ?? defaults.cancelText, style: 'cancel', onPress: answer('cancel') },
        { text: okText ?? defaults.okText, onPress: answer('continue') },
      ]);
      return true;
    },
    [emitEvent, trackPress, queryClient],
  );

  return { pushUserToBrowser };
}
