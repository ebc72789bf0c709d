import {
  CommonActions,
  type NavigationAction,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import type { ScreenName } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';

/** Returns functions that leave a screen whose navigator covers the tabs. */
export function useLaunchNavigation() {
  const launch = useNavigation().getParent();
  // Without a target, an action could affect a different navigator after this screen's navigator
  // has closed.
  const dispatch = (action: NavigationAction) =>
    launch?.dispatch({ ...action, target: launch.getState().key });

  return {
    giveWayTo: (name: ScreenName) => dispatch(StackActions.replace(name)),
    returnToTabs: () => dispatch(StackActions.popToTop()),
    openNewTabs: () =>
      dispatch(CommonActions.reset({ routes: [{ name: ScreenNames.TAB_NAVIGATOR }] })),
  };
}
