import { useLogger } from 'core/logger/useLogger';
import { sections } from 'helpers/analyticsKeys';
import { useRef } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { type LastTabPress, logRapidTabSwitchEventToQELM } from './logRapidTabSwitchEventToQELM';

/** Returns a function that reports a tab press. It expects the hub's analytics name. */
export function useTabPress() {
  const { trackPress } = useAnalytics();
  const logger = useLogger();
  const lastPress: LastTabPress = useRef(undefined);

  return (hub: string) => {
    trackPress(sections.tabBar, hub);
    logRapidTabSwitchEventToQELM(lastPress, logger, hub);
  };
}
