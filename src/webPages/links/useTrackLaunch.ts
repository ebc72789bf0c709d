import { use, useEffect, useEffectEvent, useState } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { redactAddress, updateObfuscationRules } from 'telemetry/redaction/redactAddress';
import { LinkInboxContext } from './LinkInbox';

/** Reports the link that has started the app to analytics, without its secrets. */
export function useTrackLaunch() {
  const { trackAnalyticsDeeplink } = useAnalytics();
  const [launchLink] = useState(use(LinkInboxContext).getLink);

  const track = useEffectEvent((url: string | null) => {
    if (!url) return;
    updateObfuscationRules();
    const reported = redactAddress(url);
    if (reported) trackAnalyticsDeeplink(reported);
  });
  useEffect(() => void launchLink.then(track), [launchLink]);
}
