import type { AccountRow } from 'account/profile/accountRows';
import { KovaRemoteConfig } from 'config/remote';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';

/** The developers' rows in the account menu. */
export const getAccountRows = (): readonly AccountRow[] => [
  {
    title: 'Debug Information',
    screenName: ScreenNames.DEBUG_SCREEN,
    analyticsElement: elements.debug,
    testID: 'debug-tile',
  },
  {
    title: 'Debug OAuth2',
    screenName: ScreenNames.DEBUG_OAUTH2_SCREEN,
    analyticsElement: elements.debug,
    testID: 'debug-oauth2-tile',
  },
  {
    when: KovaRemoteConfig.FEATURE_FLAG_ENABLE_EXPERIMENTS,
    title: 'Experiments',
    screenName: ScreenNames.EXPERIMENT_DEBUG_NAVIGATOR,
    analyticsElement: elements.debugExperiments,
    testID: 'experimentation-tile',
  },
  {
    title: 'Environment switcher',
    screenName: ScreenNames.DEBUG_ENVIRONMENT_SCREEN,
    analyticsElement: 'debug-environment',
    testID: 'debug-environment-tile',
  },
  {
    title: 'Remote loading',
    screenName: ScreenNames.DEBUG_REMOTE_BUNDLE_SCREEN,
    analyticsElement: 'debug-remote-load',
    testID: 'debug-remote-loading-tile',
  },
];
