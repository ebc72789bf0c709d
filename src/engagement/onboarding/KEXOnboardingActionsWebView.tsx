import { customerActions } from 'config/copy/customerActions';
import { useRefetchHomeData } from 'core/home/useRefetchHomeData';
import { ErrorLayout } from 'design/status';
import { screens } from 'helpers/analyticsKeys';
import type { MessageEvent } from 'platform/webFrame/port';
import { useState } from 'react';
import { useAuthFlow } from 'telemetry/authFlow/useAuthFlow';
import { readMessageTag } from 'web/webView/bridge/messages';
import { OrvoWebView } from 'web/webView/OrvoWebView';
import { JourneyModal } from './JourneyModal';
import { chooseUrl, type OnboardingUrls } from './useSetOnboardingUrls';
import { useTrackJourney } from './useTrackJourney';

const { CCA_FAIL, ONBOARDING_COMPLETE } = customerActions.webviewEvents;

type Props = {
  onboardingUrls: OnboardingUrls;
  includeGeoCookie: boolean;
  refetchUserProfile: () => Promise<unknown>;
};

export function KEXOnboardingActionsWebView({
  onboardingUrls,
  includeGeoCookie,
  refetchUserProfile,
}: Props) {
  const { fetchPrimeActions } = useAuthFlow();
  const [isComplete, setIsComplete] = useState(false);
  const refetchData = useRefetchHomeData();
  useTrackJourney(screens.KEXOnboarding);

  const fetchActions = () => fetchPrimeActions.mutate({});

  async function handleMessage(message: MessageEvent) {
    const tag = readMessageTag(message);
    if (tag !== CCA_FAIL && tag !== ONBOARDING_COMPLETE) return;
    refetchData();
    // Fetched before the new actions, because those close the journey and the app then checks the
    // customer's permissions.
    await refetchUserProfile();
    if (tag === CCA_FAIL) return;
    fetchActions();
    setIsComplete(true);
  }

  // The web page is finished, and the app opens only once the new actions have loaded.
  if (isComplete && fetchPrimeActions.isError) {
    return <ErrorLayout error={fetchPrimeActions.error} onPress={fetchActions} />;
  }
  return (
    <JourneyModal testID="onboarding-modal-kex">
      <OrvoWebView
        url={chooseUrl(onboardingUrls) ?? ''}
        disableBack
        enablePubSub={false}
        includeGeoCookie={includeGeoCookie}
        mediaCapturePermissionGrantType="grant"
        onMessage={handleMessage}
      />
    </JourneyModal>
  );
}
