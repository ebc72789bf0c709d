import { customerActions } from 'config/copy/customerActions';
import { useRefetchHomeData } from 'core/home/useRefetchHomeData';
import { ErrorLayout } from 'design/status';
import { screens } from 'helpers/analyticsKeys';
import { lookAgain } from 'helpers/lookAgain';
import { LOGO_TIMEOUT } from 'helpers/timeLimits';
import { noop } from 'helpers/values';
import { within } from 'helpers/within';
import type { MessageEvent } from 'platform/webFrame/port';
import { useEffect, useEffectEvent, useState } from 'react';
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
  const [failure, setFailure] = useState<unknown>();
  const [isFinishing, setIsFinishing] = useState<boolean>();
  const refetchData = useRefetchHomeData();
  useTrackJourney(screens.KEXOnboarding);

  /** Fetches the new actions. The journey closes once there are none left. */
  async function finish() {
    setIsFinishing(true);
    const actions = fetchPrimeActions.mutateAsync({});
    await within(LOGO_TIMEOUT, actions).then(() => setFailure(undefined), setFailure);
    setIsFinishing(false);
  }

  // The page stays open until the operator has booked the end of the journey. The error page after a
  // failed request closes by itself, too.
  const isLate = isFinishing === false;
  const checkAgain = useEffectEvent(() => fetchPrimeActions.mutateAsync({}).catch(noop));
  useEffect(() => {
    if (!isLate) return;
    const end = new AbortController();
    lookAgain(() => checkAgain(), end.signal);
    return () => end.abort();
  }, [isLate]);

  function handleMessage(message: MessageEvent) {
    const tag = readMessageTag(message);
    if (tag !== CCA_FAIL && tag !== ONBOARDING_COMPLETE) return;
    refetchData();
    refetchUserProfile();
    if (tag === ONBOARDING_COMPLETE) finish();
  }

  if (failure) {
    return <ErrorLayout error={failure} onPress={finish} buttonProps={{ isActive: isFinishing }} />;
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
