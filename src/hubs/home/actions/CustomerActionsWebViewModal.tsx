import { useNavigation } from '@react-navigation/native';
import { dynamicWebView } from 'config/copy/contentScreens';
import { customerActions } from 'config/copy/customerActions';
import { ModalWithHeader } from 'design/frames';
import { screens } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import type { MessageEvent } from 'platform/webFrame/port';
import { useTrackedScreen } from 'telemetry/analytics/useTrackedScreen';
import { usePageHistory } from 'webPages/screens/usePageHistory';
import { readMessageTag } from 'webPages/webView/bridge/messages';
import { OrvoWebView } from 'webPages/webView/OrvoWebView';

type Props = { route: { params?: { title?: string; url?: string; testID?: string } } };

const { CCA_FAIL, CCA_SUCCESS, ONBOARDING_COMPLETE } = customerActions.webviewEvents;
const journeyEnds: readonly (string | undefined)[] = [CCA_SUCCESS, CCA_FAIL, ONBOARDING_COMPLETE];

const ASSISTANT_PAGE = 'help/home?openAssistantMaximised=true';

/**
 * Shows the web page of an update or an agreement. Returns to Home when the page reports the end of
 * its journey.
 */
export function CustomerActionsWebViewModal({ route: { params = {} } }: Props) {
  const { title, url = '/', testID } = params;
  const { navigate } = useNavigation();
  const { page, canGoBack, goBack } = usePageHistory();
  useTrackedScreen(screens.customerActions);

  function handleMessage(message: MessageEvent) {
    const tag = readMessageTag(message);
    if (!journeyEnds.includes(tag)) return;
    navigate(ScreenNames.HOME_SCREEN, { shouldRefreshUserData: tag === CCA_SUCCESS });
  }

  return (
    <ModalWithHeader
      title={title || dynamicWebView.fallbackTitle}
      isFirstScreen={!canGoBack}
      onGoBackHandle={goBack}
      disableScroll
      testID={testID}
    >
      <OrvoWebView
        {...page}
        url={url}
        onMessage={handleMessage}
        enableOrvoAssistant={url.includes(ASSISTANT_PAGE)}
        mediaCapturePermissionGrantType="grant"
      />
    </ModalWithHeader>
  );
}
