import { logMessages } from 'config/copy/logMessages';
import { CmsSimpleContentModal } from 'content/modals/information/CmsSimpleContentModal';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useLocationName } from 'core/dataLayer/useLocationName';
import { EventAction } from 'helpers/events';
import { formatFullPodKeyForAdobeAnalytics, getFullPodKey, ScreenNames } from 'helpers/screens';
import { type ComponentProps, useContext } from 'react';
import { ValidAppActions } from 'webPages/actions/urlAction';
import { useKOVAURLHandler } from 'webPages/actions/useKOVAURLHandler';
import { SetLinkingDismissed } from './AccountLinkingGate';
import { useReportLinkingScreen } from './useReportLinkingScreen';

/** Editors add this text to the link of the button that declines the invitation. */
const DISMISSAL_MARKER = 'dismissedPartyIdAccountLinkingFlow';

type Props = Pick<ComponentProps<typeof CmsSimpleContentModal>, 'route'>;

/** Renders the invitation. Editors define its buttons and links. */
export function PartyIdAccountLinkingContentModal({ route }: Props) {
  const { pod = '', pageVariant = '' } = route.params ?? {};
  const location = useLocationName(ScreenNames.PARTY_ID_ACCOUNT_LINKING_SETUP_MODAL);
  const setIsDismissed = useContext(SetLinkingDismissed);
  const handleURL = useKOVAURLHandler();
  const { emitEvent } = useDataLayer();
  const podKey = getFullPodKey({ pageVariantKey: pageVariant, podKey: pod });
  useReportLinkingScreen(location, formatFullPodKeyForAdobeAnalytics(podKey));

  function follow(url?: string) {
    if (!url) return;
    if (url.includes(DISMISSAL_MARKER)) {
      setIsDismissed(true);
      const message = logMessages.partyIdAccountLinking.dismiss;
      emitEvent(EventAction.AUTH_EVENT, location, { message });
    }
    handleURL({ id: pod, type: ValidAppActions.OPEN_IN_APP, url });
  }

  return <CmsSimpleContentModal route={route} onPress={follow} />;
}
