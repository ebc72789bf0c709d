import { type DataLayer, useDataLayer } from 'core/dataLayer/useDataLayer';
import { hubs } from 'helpers/analyticsKeys';
import { EventError } from 'helpers/events';
import { getScreenConfig, ScreenRegistry } from 'helpers/screens';
import { isDefined } from 'helpers/values';
import { useEffect, useEffectEvent } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { describeForAnalytics } from './describeForAnalytics';

/** Reports that part of the app has crashed while rendering. */
export const reportCrash = ({ emitEvent }: DataLayer, crash: unknown) =>
  emitEvent(EventError.APP_ERROR, ScreenRegistry.ERROR_BOUNDARY.name, describeForAnalytics(crash));

/** Reports that the customer sees an error page, and its cause. */
export function useErrorReport(error: unknown, errorFromBoundary: boolean) {
  const { trackHub, trackError } = useAnalytics();
  const dataLayer = useDataLayer();

  const reportPage = useEffectEvent(() => {
    const description = isDefined(error) ? describeForAnalytics(error) : undefined;
    const { analyticsKey } = getScreenConfig(ScreenRegistry.ERROR_SCREEN);
    trackHub(hubs.error, analyticsKey, undefined, description);
    trackError(hubs.error, analyticsKey, description?.errorMessage);
  });
  useEffect(() => reportPage(), []);

  const reportFailure = useEffectEvent(() => reportCrash(dataLayer, error));
  useEffect(() => {
    if (errorFromBoundary && isDefined(error)) reportFailure();
  }, [error, errorFromBoundary]);
}
