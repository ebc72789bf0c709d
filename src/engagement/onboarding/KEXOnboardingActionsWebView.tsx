import { customerActions } from 'config/copy/customerActions';
import { screens } from 'helpers/analyticsKeys';
import type { MessageEvent } from 'platform/webFrame/port';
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
  useTrackJourney(screens.KEXOnboarding);

  async function hear(message: MessageEvent) {
    const tag = readMessageTag(message);
    if (tag !== CCA_FAIL && tag !== ONBOARDING_COMPLETE) return;
    // The new actions close the journey, and by then the gate must know the new permissions.
    await refetchUserProfile();
    if (tag === ONBOARDING_COMPLETE) fetchPrimeActions.mutate({});
  }

  return (
    <JourneyModal testID="onboarding-modal-kex">
      <OrvoWebView
        url={chooseUrl(onboardingUrls) ?? ''}
        disableBack
        enablePubSub={false}
        includeGeoCookie={includeGeoCookie}
        mediaCapturePermissionGrantType="grant"
        onMessage={hear}
      />
    </JourneyModal>
  );
}
