import { smartHome } from 'config/copy/smartHome';
import type { ContentPod } from 'core/content';
import { elements, sections } from 'helpers/analyticsKeys';
import { showAlert } from 'platform/alert';
import { transformMedia } from 'shop/hero/formattedMedia';
import { type Analytics, useAnalytics } from 'telemetry/analytics/useAnalytics';
import { leaveForBrowser } from 'webPages/browser/leaveForBrowser';
import { SMART_HOME_MANAGEMENT_SIGN_POSTING_POD_KEY } from '../shared/contentKeys';
import { useRequiredPod } from '../shared/useRequiredPod';
import { SignPostingCard } from './SignPostingCard';

/** Links to the separate app in which customers install and manage their devices. */
export function SignPostingController() {
  const { trackPress } = useAnalytics();
  const pod = useRequiredPod(SMART_HOME_MANAGEMENT_SIGN_POSTING_POD_KEY);
  return pod && <SignPostingCard {...transformSignPosting(pod, trackPress)} />;
}

function transformSignPosting(pod: ContentPod, trackPress: Analytics['trackPress']) {
  const { text, url } = pod.cta?.[0] ?? {};
  return {
    heading: pod.heading ?? '',
    bodyText: pod.body_text ?? '',
    logo: transformMedia(pod.media?.[0]).logo,
    ctaText: text,
    onPress: url ? () => askBeforeLeaving(url, trackPress) : undefined,
  };
}

function askBeforeLeaving(url: string, trackPress: Analytics['trackPress']) {
  const { title, body, cancel, ok } = smartHome.signPostingAlert;
  const track = (element: string) => trackPress(sections.openSmartHomeAppAlertDialog, element);
  function leave() {
    leaveForBrowser(url);
    track(elements.ok);
  }
  showAlert(title, body, [
    { text: cancel, style: 'cancel', onPress: () => track(elements.cancel) },
    { text: ok, onPress: leave },
  ]);
}
