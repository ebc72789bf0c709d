import { environmentUrl } from 'config/urls';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { sections } from 'helpers/analyticsKeys';
import { EventAction } from 'helpers/events';
import { showAlert } from 'platform/alert';
import { useCallback, useRef } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { redactAddress } from 'web/redaction/obfuscateURL';
import { getRemoteContentOrDefaults } from './getRemoteContentOrDefaults';
import { leaveForBrowser } from './leaveForBrowser';

/** Opens addresses in the system browser, after the customer has agreed to leave the app. */
export function usePushUserToBrowser() {
  const { emitEvent } = useDataLayer();
  const { trackPress } = useAnalytics();
  const isAsking = useRef(false);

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

      if (hideAlert ?? defaults.hideAlert) return void leaveForBrowser(destination);
      if (isAsking.current) return;

      const answer = (element: 'cancel' | 'continue') => () => {
        isAsking.current = false;
        trackPress(sections.pushUserToBrowserAlert, element, reported);
        if (element === 'continue') leaveForBrowser(destination);
      };
      isAsking.current = true;
      showAlert(title ?? defaults.title, message ?? defaults.message, [
        { text: cancelText ?? defaults.cancelText, style: 'cancel', onPress: answer('cancel') },
        { text: okText ?? defaults.okText, onPress: answer('continue') },
      ]);
    },
    [emitEvent, trackPress],
  );

  return { pushUserToBrowser };
}
