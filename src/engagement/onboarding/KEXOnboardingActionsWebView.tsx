import { customerActions } from 'config/copy/customerActions';
import { useRefetchHomeData } from 'core/home/useRefetchHomeData';
import { ErrorLayout } from 'design/status';
import { screens } from 'helpers/analyticsKeys';
import type { MessageEvent } from 'platform/webFrame/port';
import { useState } from 'react';
import { useAuthFlow } from 'telemetry/authFlow/useAuthFlow';
import { readMessageTag } from 'webPages/webView/bridge/messages';
import { OrvoWebView } from 'webPages/webView/OrvoWebView';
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
    // The profile must load before the new actions do. Once the actions have loaded, the journey
    // closes, and the app checks the permissions in the profile.
    await refetchUserProfile();
    if (tag === CCA_FAIL) return;
    fetchActions();
    setIsComplete(true);
  }

  // The web journey is complete, but the app cannot open until the new actions have loaded.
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
