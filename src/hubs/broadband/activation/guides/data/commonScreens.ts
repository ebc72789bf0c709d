import {
  content,
  type HubOnboardingContentKey,
  type HubOnboardingScreenConfig,
  leadsTo,
} from './step';

const threePoints = ['first', 'second', 'third'].map(
  (nth) => `zuviz3.AdditionalSectionInfo.${nth}`,
);

/** Steps that several guides share. Each guide passes in the key of the next step. */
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

  /** The key of each picture in the content pod is also the key of the next step. */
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
