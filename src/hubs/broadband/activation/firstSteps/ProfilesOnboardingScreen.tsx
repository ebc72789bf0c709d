import { PodButton } from 'content/buttons';
import { Pod } from 'content/pod';
import { elements, screens, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { useCorvNavigation } from '../../network/opening';
import { Invitation } from './Invitation';
import { StepModal } from './StepModal';

/** The last step of the set-up: the customer can create a first profile or finish. */
export function ProfilesOnboardingScreen() {
  const { nav, close } = useCorvNavigation();

  return (
    <StepModal
      cmsKey={ScreenNames.CORV_ONBOARDING_PROFILES}
      trackedScreen={screens.hubOnboardingParentalControls}
      testID="onboarding-profiles-modal"
    >
      <Pod podKey=".pod">
        <Invitation
          section={sections.hubOnboardingParentalControls}
          imageTestID="profiles-onboarding-image"
          buttons={
            <>
              <PodButton
                ctaKey=".continue"
                analyticsElement={elements.createYourFirstProfile}
                onPress={() => nav({ screen: ScreenNames.CORV_PERSONALISE_PROFILE })}
                testID="finish-button"
              />
              <PodButton
                ctaKey=".skip"
                type="plain"
                analyticsElement={elements.skipAndFinish}
                onPress={close}
                testID="skip-button"
              />
            </>
          }
        />
      </Pod>
    </StepModal>
  );
}
