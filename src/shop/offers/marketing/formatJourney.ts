import { formatStringForAdobeAnalytics } from 'helpers/formatStringForAdobeAnalytics';
import { ValidAppActions } from 'webPages/actions/urlAction';
import type { JourneyContent } from './journeyContent';

const warnings = {
  noInternalUrl:
    'This journey opens an internal URL in a webview, but the internal URL has not been set in Content Stack for this environment.',
  noExternalUrl:
    'This journey opens an external URL in a browser, but the external URL has not been set in Content Stack for this environment.',
  noAction: 'Action not found or not recognised',
};

/** Returns the props of a journey's tile. */
export function formatJourney(
  { title, body, image, blurhash, journeyId, internalUrl, externalUrl, ...journey }: JourneyContent,
  openJourney: (id: string, options: { modal: boolean }) => void,
  openWebview: (url: string) => void,
  openBrowser: (url: string) => void,
) {
  const [action] = Object.keys(journey.action?.[0] ?? {});

  function onPress() {
    switch (action) {
      case ValidAppActions.JOURNEY:
      case ValidAppActions.ARTICLE:
        return journeyId ? openJourney(journeyId, { modal: true }) : undefined;
      case ValidAppActions.OPEN_IN_APP:
        return internalUrl ? openWebview(internalUrl) : console.warn(warnings.noInternalUrl);
      case ValidAppActions.OPEN_IN_BROWSER:
        return externalUrl ? openBrowser(externalUrl) : console.warn(warnings.noExternalUrl);
      default:
        return console.warn(warnings.noAction);
    }
  }

  return {
    title,
    subtitle: body,
    image: image && { uri: image.url },
    blurhash,
    accessibilityLabel: [title, body].filter(Boolean).join(' - '),
    gradient: 'tvPrimaryGradient' as const,
    action,
    onPress,
    analyticsElement: formatStringForAdobeAnalytics(title),
  };
}
