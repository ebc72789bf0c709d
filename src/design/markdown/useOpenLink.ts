import { alerts } from 'config/copy/alerts';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useLocationName } from 'core/dataLayer/useLocationName';
import { useSectionCtx } from 'design/press';
import { elements } from 'helpers/analyticsKeys';
import { describeFailure } from 'helpers/describeFailure';
import { EventError } from 'helpers/events';
import { showAlert } from 'platform/alert';
import { openInBrowser } from 'platform/systemBrowser';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { redactAddress } from 'telemetry/redaction/redactAddress';

type Names = { analyticsSection?: string; analyticsElement?: string };

/** Returns a function that tracks a press on a link and opens the URL in the browser. */
export function useOpenLink({ analyticsSection, analyticsElement }: Names) {
  const { trackPress } = useAnalytics();
  const { emitEvent } = useDataLayer();
  const { section } = useSectionCtx();
  const location = useLocationName('markdown');

  return async (url?: string) => {
    try {
      trackPress(analyticsSection || section, analyticsElement || elements.markdownLink, {
        url: redactAddress(url) ?? '<missing>',
      });
      if (url) await openInBrowser(url);
    } catch (failure) {
      showAlert(alerts.pushUserToBrowser.errorMessage);
      emitEvent(EventError.APP_ERROR, location, { error: describeFailure(failure) });
    }
  };
}
