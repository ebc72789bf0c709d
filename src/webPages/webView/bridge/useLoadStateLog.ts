import { KovaRemoteConfig } from 'config/remote';
import { EventAction } from 'helpers/events';
import { noop } from 'helpers/values';
import { startTimeLimit } from 'platform/appState/startTimeLimit';
import { useEffect, useRef } from 'react';
import { redactAddress } from 'telemetry/redaction/redactAddress';
import { useReport } from '../tracking/useReport';
import type { WebMessage } from './messages';

const WARNING_DELAY = 7000;

/** Reports pages that finish loading, and pages that stop loading halfway. */
export function useLoadStateLog() {
  const report = useReport();
  const cancelWarning = useRef(noop);
  useEffect(() => () => cancelWarning.current(), []);

  return ({ title, loadingState }: WebMessage) => {
    if (!KovaRemoteConfig.FEATURE_FLAG_WEBVIEW_LOAD_STATE_LOGGING) return;
    const url = redactAddress(title) ?? 'UNKNOWN_ORIGIN';

    if (loadingState === 'complete') {
      cancelWarning.current();
      report(EventAction.WEBVIEW_LOAD_COMPLETE, { url });
    } else if (loadingState === 'initialLoading' || loadingState === 'interactive') {
      cancelWarning.current();
      cancelWarning.current = startTimeLimit(WARNING_DELAY, () =>
        report(EventAction.WEBVIEW_LOAD_WARNING, { url, message: loadingState }),
      );
    }
  };
}
