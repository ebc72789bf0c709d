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

/** All steps of all guides. */
export const screens = {
  ...sogeaScreens,
  ...fttpScreens,
  ...ztr40Screens,
  ...fttcScreens,
  [OOPS]: errorStep,
};

const stepsByKey = new Map<string, HubOnboardingScreenConfig>(Object.entries(screens));

/** Returns the error step for unknown keys, because keys also come from content and links. */
export const findStep = (key: string) => stepsByKey.get(key) ?? errorStep;
