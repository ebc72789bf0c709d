import { hubActivation } from 'config/copy/homeWifi/installation';
import { PodButton } from 'content/buttons';
import { Pod } from 'content/pod';
import { elements, screens, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { push } from 'platform/push';
import { useCorvNavigation } from '../../network/opening';
import { Invitation } from './Invitation';
import { StepModal, type StepProps } from './StepModal';

/** Offers notifications about threats. Every choice continues to the next step. */
export function EnableNotificationsScreen({ route }: StepProps) {
  const isResumingSetup = route.params?.isResumingSetup;
  const { nav, close, isFocused } = useCorvNavigation();

  function navigateToProfileOnboarding() {
    if (!isFocused()) return;
    if (isResumingSetup) close();
    else nav({ screen: ScreenNames.CORV_ONBOARDING_PROFILES });
  }

  const enable = () =>
    push.enableUserNotifications().then(navigateToProfileOnboarding, navigateToProfileOnboarding);

  return (
    <StepModal
      cmsKey={ScreenNames.CORV_FEATURE_ONBOARD_NOTIFICATIONS}
      title={hubActivation.notificationsTitle}
      trackedScreen={screens.hubOnboardingEnableNotifications}
      confirmsClosing={!isResumingSetup}
      trackedAlertSection={sections.enableNotificationsAlertDialogue}
      testID="enable-notifications-screen"
    >
      <Pod podKey=".pod">
        <Invitation
          section={sections.hubOnboardingEnableNotifications}
          buttons={
            <>
              <PodButton
                ctaKey=".continue"
                analyticsElement={elements.enableNotifications}
                onPress={enable}
              />
              <PodButton
                ctaKey=".skip"
                type="plain"
                analyticsElement={elements.skipEnableNotifications}
                onPress={navigateToProfileOnboarding}
              />
            </>
          }
        />
      </Pod>
    </StepModal>
  );
}
