import { useLogger } from 'core/logger/useLogger';
import { sections } from 'helpers/analyticsKeys';
import { useRef } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { type LastTabPress, logRapidTabSwitchEventToQELM } from './logRapidTabSwitchEventToQELM';

/** Tells of each press of a tab, by the hub's name in analytics. */
export function useTabPress() {
  const { trackPress } = useAnalytics();
  const logger = useLogger();
  const lastPress: LastTabPress = useRef(undefined);

  return (hub: string) => {
    trackPress(sections.tabBar, hub);
    logRapidTabSwitchEventToQELM(lastPress, logger, hub);
  };
}
