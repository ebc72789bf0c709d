import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { PodImage } from 'content/media';
import { Pod, PodSection } from 'content/pod';
import { useHasElapsed } from 'core/loading/useHasElapsed';
import { Clock } from 'design/icons';
import { IconText } from 'design/tiles';
import { elements, screens, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { LOADING_TIMEOUT } from 'helpers/timeLimits';
import { useCorvNavigation } from '../../network/opening';
import { ACTIVATING } from './data/step';
import { HubOnboardingWrapper } from './HubOnboardingWrapper';
import type { ReturnHubParams } from './ReturnHubScreen';
import { StepButtons } from './StepButtons';
import { useInstallation } from './useInstallation';
import { useOpenStep } from './useOpenStep';

/** Opens the installation guide, or skips the guide if the hub is already plugged in. */
export function InstallationLandingScreen() {
  const { navigate } = useCorvNavigation();
  const { products, isZtr40, firstStep, isPending, isUpdating, refetch } = useInstallation();
  const openStep = useOpenStep();
  // Without the old hub, the phone may be on a Wi-Fi that has no internet access.
  const hasTimedOut = useHasElapsed(LOADING_TIMEOUT);
  const hub = isZtr40 ? 'ztr40' : 'hubnova';

  function goOn(nextScreen: ReturnHubParams['nextScreen']) {
    if (products?.hasOldHubAwaitingReturn) {
      const params: ReturnHubParams = { nextScreen, hubOnboardingEntryPoint: firstStep };
      navigate(ScreenNames.CORV_HUB_ONBOARDING_RETURN_HUB_MODAL, params);
    } else if (nextScreen === ACTIVATING) {
      openStep(ACTIVATING);
    } else {
      // If the products failed to load, opens the guide without a step. The guide then waits for
      // the products and chooses its first step itself.
      if (!products) refetch();
      openStep(products && firstStep);
    }
  }

  return (
    <CmsModal
      cmsKey={ScreenNames.CORV_HUB_ONBOARDING_LANDING_MODAL}
      trackedScreen={screens.hubOnboardingLanding}
      isLoading={isPending || (isUpdating && !hasTimedOut)}
      alertPod={{ podKey: '.alert' }}
    >
      <Pod podKey=".pod" analyticsName={sections.startHubNovaInstallation}>
        {({ getText }) => (
          <HubOnboardingWrapper heading={getText().heading}>
            <PodSection sectionKey=".section">
              {(duration) => <IconText text={duration.getText().body} icon={Clock} />}
            </PodSection>
            <PodImage
              mediaKey={`zuviz3.hubonboarding.${hub}`}
              resizeMode="contain"
              testID="landing-screen-image"
            />
            <StepButtons>
              <PodButton
                ctaKey=".primary"
                analyticsElement={elements.continue}
                onPress={() => goOn('hubOnboarding')}
                testID="continue-button"
              />
              <PodButton
                ctaKey=".secondary"
                type="plain"
                analyticsElement={elements.alreadyConnected}
                onPress={() => goOn(ACTIVATING)}
                testID="already-connected-button"
              />
            </StepButtons>
          </HubOnboardingWrapper>
        )}
      </Pod>
    </CmsModal>
  );
}
