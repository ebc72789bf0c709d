import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { hubs } from 'helpers/analyticsKeys';
import { EventError } from 'helpers/events';
import { getScreenConfig, ScreenRegistry } from 'helpers/screens';
import { isDefined } from 'helpers/values';
import { useEffect, useEffectEvent } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { describeForAnalytics } from './describeForAnalytics';

/** Tells that a customer has met an error page, and why. */
export function useErrorReport(error: unknown, errorFromBoundary: boolean) {
  const { trackHub, trackError } = useAnalytics();
  const { emitEvent } = useDataLayer();

  const reportPage = useEffectEvent(() => {
    const description = isDefined(error) ? describeForAnalytics(error) : undefined;
    const { analyticsKey } = getScreenConfig(ScreenRegistry.ERROR_SCREEN);
    trackHub(hubs.error, analyticsKey, undefined, description);
    trackError(hubs.error, analyticsKey, description?.errorMessage);
  });
  useEffect(() => reportPage(), []);

  const reportCrash = useEffectEvent((failure: unknown) =>
    emitEvent(
      EventError.APP_ERROR,
      ScreenRegistry.ERROR_BOUNDARY.name,
      describeForAnalytics(failure),
    ),
  );
  useEffect(() => {
    if (errorFromBoundary && isDefined(error)) reportCrash(error);
  }, [error, errorFromBoundary]);
}
