import { useNavigation } from '@react-navigation/native';
import { useLocationName } from 'core/dataLayer/useLocationName';
import { screens } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import type { ComponentProps } from 'react';
import { redactAddress } from 'telemetry/redaction/redactAddress';
import { WebViewModal } from 'webPages/screens/WebViewModal';
import { findSuccess, navigateToPartyIdSuccessModal } from './linkingSuccess';
import { useReportLinkingScreen } from './useReportLinkingScreen';

type Props = Pick<ComponentProps<typeof WebViewModal>, 'route'>;

/** Renders the web page that links the accounts. Opens the success screen once they are linked. */
export function PartyIdAccountLinkingWebViewModal({ route }: Props) {
  const navigator = useNavigation();
  const location = useLocationName(ScreenNames.PARTY_ID_ACCOUNT_LINKING_WEBVIEW_MODAL);
  const url = redactAddress(route.params?.url ?? '');
  useReportLinkingScreen(location, screens.partyIdAccountLinkingWebview, url);

  function watchForSuccess(address: string) {
    const trackedScreen = findSuccess(address);
    if (trackedScreen) navigateToPartyIdSuccessModal({ navigator, trackedScreen });
  }

  return <WebViewModal route={route} onUrlChange={watchForSuccess} />;
}
