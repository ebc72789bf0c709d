import {
  content,
  type HubOnboardingContentKey,
  type HubOnboardingScreenConfig,
  leadsTo,
} from './step';

const threePoints = ['first', 'second', 'third'].map(
  (nth) => `zuviz3.AdditionalSectionInfo.${nth}`,
);

/** The steps that several guides have, each with a way on of its own. */
export const commonScreens = {
  tips: (
    next: string,
    pod = 'zuviz3.hubonboarding.tips',
    page = 'zuviz3.hubOnboarding.Tips',
  ): HubOnboardingScreenConfig => ({
    type: 'TextList',
    buttons: [leadsTo(next, 'Okay, got it')],
    contentKey: content(page, pod, ...threePoints),
  }),

  /** The key of each of the pod's pictures is that of the step which follows it. */
  portSelection: (pod: string): HubOnboardingScreenConfig => ({
    type: 'ImageSelection',
    buttons: [],
    contentKey: content('zuviz3.hubOnboarding.portSelection', pod),
  }),

  whatYouNeed: (next: string, contentKey: HubOnboardingContentKey): HubOnboardingScreenConfig => ({
    type: 'ContentsPack',
    buttons: [leadsTo(next)],
    contentKey,
  }),

  /** Asks whether the customer uses a landline. */
  phoneSelectionCommon: (yes: string, no: string): HubOnboardingScreenConfig => ({
    type: 'TextSelection',
    buttons: [leadsTo(yes), leadsTo(no)],
    contentKey: content('zuviz3.hubonboarding.uselandline', 'zuviz3.hubonboarding.uselandline'),
  }),
};
