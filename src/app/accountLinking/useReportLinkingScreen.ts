import { logMessages } from 'config/copy/logMessages';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { EventAction } from 'helpers/events';
import { useEffect } from 'react';

/** Reports to the data layer that a screen of the account linking flow is shown. */
export function useReportLinkingScreen(location: string, screenName: string, url?: string) {
  const { emitEvent } = useDataLayer();

  useEffect(() => {
    const message = logMessages.partyIdAccountLinking.message(screenName);
    emitEvent(EventAction.AUTH_EVENT, location, { message, ...(url && { url }) });
  }, [location, screenName, url, emitEvent]);
}
