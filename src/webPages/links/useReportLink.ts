import { useLogger } from 'core/logger/useLogger';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { reportDeeplinkUrl } from './reportDeeplinkUrl';

/** Returns a function that reports a link to the logs and to analytics, without its secrets. */
export function useReportLink() {
  const logger = useLogger();
  const { trackAnalyticsDeeplink } = useAnalytics();
  return (url: string) => {
    const reported = reportDeeplinkUrl(url, logger);
    if (reported) trackAnalyticsDeeplink(reported);
    return reported;
  };
}
