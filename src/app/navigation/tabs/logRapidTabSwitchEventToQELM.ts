import { logMessages } from 'config/copy/logMessages';
import type { Logger } from 'core/logger/useLogger';
import { createUuid } from 'helpers/createUuid';

const RAPID_TAB_SWITCH_TIME = 2000;

/** The analytics name of the last pressed tab, and the time of that press. */
export type LastTabPress = { current?: { hub: string; time: number } };

/**
 * Logs when a customer leaves a hub almost immediately, because they probably did not find what
 * they were looking for.
 */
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
