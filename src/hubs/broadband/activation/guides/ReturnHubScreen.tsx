import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod, PodText } from 'content/pod';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { useConfirmBeforeClosing } from '../../network/opening';
import { Figure } from '../views/Figure';
import { ACTIVATING } from './data/step';
import { HubOnboardingWrapper } from './HubOnboardingWrapper';
import { StepButtons } from './StepButtons';
import { useOpenStep } from './useOpenStep';

export type ReturnHubParams = {
  nextScreen?: typeof ACTIVATING | 'hubOnboarding';
  /** The key of the first step of the customer's installation guide. */
  hubOnboardingEntryPoint?: string;
};

/** Asks the customer to return the old hub, then continues to the guide or to the activation. */
export function ReturnHubScreen({ route }: { route: { params?: ReturnHubParams } }) {
  const { nextScreen, hubOnboardingEntryPoint = '' } = route.params ?? {};
  const exit = useConfirmBeforeClosing();
  const openStep = useOpenStep();

  const continueNavigation = () =>
    openStep(nextScreen === ACTIVATING ? ACTIVATING : hubOnboardingEntryPoint);

  return (
    <CmsModal cmsKey={ScreenRegistry.CORV_HUB_ONBOARDING_RETURN_HUB_MODAL} {...exit}>
      <Pod podKey=".return" analyticsName={sections.returnHub}>
        {({ getText }) => (
          <HubOnboardingWrapper heading={getText().heading}>
            <Figure height={215} />
            <PodText component="sub_heading" type="body1" center />
            <PodText component="body" type="body1" center />
            <StepButtons>
              <PodButton
                ctaKey=".cta"
                analyticsElement={elements.continue}
                onPress={continueNavigation}
                testID="continue-button"
              />
            </StepButtons>
          </HubOnboardingWrapper>
        )}
      </Pod>
    </CmsModal>
  );
}
