import { logMessages } from 'config/copy/logMessages';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useLocationName } from 'core/dataLayer/useLocationName';
import { EventError } from 'helpers/events';
import { ScreenNames } from 'helpers/screens';
import { useEffect, useEffectEvent } from 'react';

export function useReportRollError() {
  const { emitEvent } = useDataLayer();
  const location = useLocationName(ScreenNames.STASHPOT_ROLL_DATA_MODAL);
  return (details: Record<string, unknown>) => emitEvent(EventError.APP_ERROR, location, details);
}

type Failure = {
  /** What is wrong with the roll options in the response. */
  problem?: string;
  isStashpotRollDataError: boolean;
  isFetchRollOptionsError: boolean;
  hasStashpotBalance: boolean;
};

/** Reports once why the sheet cannot be shown. */
export function useReportFailedLoad(hasFailed: boolean, { problem, ...details }: Failure) {
  const report = useReportRollError();
  const reportFailure = useEffectEvent(() => {
    if (problem) report({ message: problem });
    report({ message: logMessages.stashpotRollData.unableToViewRollScreen, ...details });
  });

  useEffect(() => {
    if (hasFailed) reportFailure();
  }, [hasFailed]);
}
