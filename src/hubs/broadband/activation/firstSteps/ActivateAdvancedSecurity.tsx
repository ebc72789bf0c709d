import { PodButton } from 'content/buttons';
import { Pod, PodText } from 'content/pod';
import { SpinnerOverlayButton } from 'design/spinners/SpinnerOverlayButton';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { push } from 'platform/push';
import { useCorvNavigation } from '../../network/opening';
import { Invitation } from './Invitation';
import { StepModal, type StepProps } from './StepModal';
import { useActivateSecurity } from './useActivateSecurity';

/**
 * True if the customer should be asked to turn on notifications, through which the app reports
 * threats. Also true if the app cannot read the current setting.
 */
const shouldOfferNotifications = async () =>
  push.isAvailable() && !(await push.isUserNotificationsEnabled().catch(() => false));

/** Turns on advanced security for the home network. */
export function ActivateAdvancedSecurity({ route }: StepProps) {
  const isResumingSetup = route.params?.isResumingSetup;
  const { nav, goBack, isFocused } = useCorvNavigation();
  const activation = useActivateSecurity();
  const activated = activation.isSuccess;

  const goToProfiles = () => nav({ screen: ScreenNames.CORV_ONBOARDING_PROFILES });

  async function navigateBasedOnPushStatus() {
    const offersNotifications = await shouldOfferNotifications();
    if (!isFocused()) return;
    if (offersNotifications) {
      nav({ screen: ScreenNames.CORV_FEATURE_ONBOARD_NOTIFICATIONS, params: { isResumingSetup } });
    } else if (isResumingSetup) goBack();
    else goToProfiles();
  }

  const handleSubmit = () => (activated ? navigateBasedOnPushStatus() : activation.mutate({}));

  return (
    <StepModal
      cmsKey={ScreenRegistry.CORV_FEATURE_ONBOARD_ADVANCED_SECURITY}
      confirmsClosing={!isResumingSetup}
      testID="advanced-security-modal"
    >
      <Pod podKey={activated ? '.postactivation' : '.preactivation'}>
        {({ getCtaText }) => (
          <Invitation
            section={sections.hubOnboardingAdvancedSecurity}
            buttons={
              <>
                <SpinnerOverlayButton
                  text={getCtaText('.next')}
                  activeText={getCtaText('.next.active')}
                  isActive={activation.isPending}
                  analyticsElement={activated ? elements.next : elements.activateAdvancedSecurity}
                  onPress={handleSubmit}
                  testID={activated ? 'next-button' : 'activate-button'}
                />
                {!activated && !isResumingSetup && (
                  <PodButton
                    ctaKey=".skip"
                    type="plain"
                    analyticsElement={elements.skipAdvancedSecurity}
                    onPress={goToProfiles}
                  />
                )}
              </>
            }
          >
            {!activated && (
              <Pod podKey=".simply">
                <PodText component="body" type="screenHeading" bold center />
              </Pod>
            )}
          </Invitation>
        )}
      </Pod>
    </StepModal>
  );
}
