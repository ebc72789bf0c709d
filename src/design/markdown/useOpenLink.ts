import { QueryClientContext } from '@tanstack/react-query';
import { alerts } from 'config/copy/alerts';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useLocationName } from 'core/dataLayer/useLocationName';
import { expireCustomerData } from 'core/loading/expireCustomerData';
import { useSectionCtx } from 'design/press';
import { elements } from 'helpers/analyticsKeys';
import { describeFailure } from 'helpers/describeFailure';
import { EventError } from 'helpers/events';
import { showAlert } from 'platform/alert';
import { openInBrowser } from 'platform/systemBrowser';
import { use } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { redactAddress } from 'telemetry/redaction/redactAddress';

type Names = { analyticsSection?: string; analyticsElement?: string };

/** Returns a function that tracks a press on a link and opens the URL in the browser. */
export function useOpenLink({ analyticsSection, analyticsElement }: Names) {
  const { trackPress } = useAnalytics();
  const { emitEvent } = useDataLayer();
  const { section } = useSectionCtx();
  const location = useLocationName('markdown');
  const queryClient = use(QueryClientContext);

  return async (url?: string) => {
    try {
      trackPress(analyticsSection || section, analyticsElement || elements.markdownLink, {
        url: redactAddress(url) ?? '<missing>',
      });
      if (!url) return;
      // Refetched when the customer returns, because they may pay, buy or change something there.
      if (queryClient) expireCustomerData(queryClient, { refetchType: 'none' });
      await openInBrowser(url);
    } catch (failure) {
      showAlert(alerts.pushUserToBrowser.errorMessage);
      emitEvent(EventError.APP_ERROR, location, { error: describeFailure(failure) });
    }
  };
}
