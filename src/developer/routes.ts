import { loadScreen, type Route } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';

export { getAccountRows } from './accountRows';

const DebugScreen = loadScreen(() => import('./information/DebugScreen'), 'DebugScreen');

/**
 * The only file that other folders may import from this one. In builds without debug features, the
 * bundler leaves it out.
 */
export const developerRoutes = {
  aboveTabs: [
    { name: ScreenNames.DEBUG_SCREEN, component: DebugScreen },
    { name: ScreenNames.DYNAMIC_DEBUG_DEEPLINK, component: DebugScreen },
    {
      name: ScreenNames.DEBUG_OAUTH2_SCREEN,
      component: loadScreen(() => import('./oauth2/DebugOAuth2Screen'), 'DebugOAuth2Screen'),
    },
  ],
  inAccount: [
    {
      name: ScreenNames.DEBUG_ENVIRONMENT_SCREEN,
      component: loadScreen(
        () => import('./environment/DebugEnvironmentSwitchScreen'),
        'DebugEnvironmentSwitchScreen',
      ),
    },
    {
      name: ScreenNames.DEBUG_REMOTE_BUNDLE_SCREEN,
      component: loadScreen(
        () => import('./remoteBundle/DebugRemoteBundleSwitchScreen'),
        'DebugRemoteBundleSwitchScreen',
      ),
    },
    {
      name: ScreenNames.EXPERIMENT_DEBUG_NAVIGATOR,
      component: loadScreen(
        () => import('./experiments/DebugExperimentsNavigator'),
        'DebugExperimentsNavigator',
      ),
    },
  ],
} satisfies Record<string, readonly Route[]>;
