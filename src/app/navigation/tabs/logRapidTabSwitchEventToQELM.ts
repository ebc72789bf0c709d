import { logMessages } from 'config/copy/logMessages';
import type { Logger } from 'core/logger/useLogger';
import { createUuid } from 'helpers/createUuid';

const RAPID_TAB_SWITCH_TIME = 2000;

/** The tab pressed last, by its name in analytics, and when. */
export type LastTabPress = { current?: { hub: string; time: number } };

/** Who leaves a hub this soon has probably not found there what they came for. */
export function logRapidTabSwitchEventToQELM(
  lastPress: LastTabPress,
  logger: Pick<Logger, 'info'>,
  hub: string,
) {
  const time = Date.now();
  const previous = lastPress.current;
  lastPress.current = { hub, time };
  if (!previous || previous.hub === hub) return;

  const timeSpent = time - previous.time;
  if (timeSpent > RAPID_TAB_SWITCH_TIME) return;
  logger.info({
    message: logMessages.hubs.rapidTabSwitch(previous.hub, hub),
    correlationId: createUuid(),
    custom: { rapidlySwitchedHub: previous.hub, timeSpent },
  });
}
