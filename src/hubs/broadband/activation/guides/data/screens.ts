import { ScreenNames } from 'helpers/screens';
import { fttcScreens } from './fttc';
import { fttpScreens } from './fttp';
import { sogeaScreens } from './sogea';
import { content, type HubOnboardingScreenConfig } from './step';
import { ztr40Screens } from './ztr40';

export const OOPS = ScreenNames.CORV_ONBOARDING_ERROR_SCREEN;

const errorStep: HubOnboardingScreenConfig = {
  type: 'SingleStep',
  buttons: [],
  contentKey: content('zuviz3.hubOnboarding.error', 'zuviz3.hubOnboarding.error'),
};

/** Every step of every guide. */
export const screens = {
  ...sogeaScreens,
  ...fttpScreens,
  ...ztr40Screens,
  ...fttcScreens,
  [OOPS]: errorStep,
};

const stepsByKey = new Map<string, HubOnboardingScreenConfig>(Object.entries(screens));

/** Keys also come from editors and from links, so one may name no step. */
export const findStep = (key: string) => stepsByKey.get(key) ?? errorStep;
