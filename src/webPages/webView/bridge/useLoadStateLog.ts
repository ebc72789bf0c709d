import { KovaRemoteConfig } from 'config/remote';
import { EventAction } from 'helpers/events';
import { useEffect, useRef } from 'react';
import { redactAddress } from 'telemetry/redaction/redactAddress';
import { useReport } from '../tracking/useReport';
import type { WebMessage } from './messages';

const WARNING_DELAY = 7000;

/** Reports pages that finish loading, and pages that stop loading halfway. */
export function useLoadStateLog() {
  const report = useReport();
  const warning = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Cancels the warning when the page closes.
  useEffect(() => () => clearTimeout(warning.current), []);

  return ({ title, loadingState }: WebMessage) => {
    if (!KovaRemoteConfig.FEATURE_FLAG_WEBVIEW_LOAD_STATE_LOGGING) return;
    const url = redactAddress(title) ?? 'UNKNOWN_ORIGIN';

    if (loadingState === 'complete') {
      clearTimeout(warning.current);
      report(EventAction.WEBVIEW_LOAD_COMPLETE, { url });
    } else if (loadingState === 'initialLoading' || loadingState === 'interactive') {
      clearTimeout(warning.current);
      warning.current = setTimeout(
        () => report(EventAction.WEBVIEW_LOAD_WARNING, { url, message: loadingState }),
        WARNING_DELAY,
      );
    }
  };
}
