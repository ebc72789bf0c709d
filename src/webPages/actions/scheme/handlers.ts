import { navigateTo } from 'webPages/links/screensInTabs';
import { type NavigationProp, type ParamListBase, StackActions } from '@react-navigation/native';
import type { NavigationRecord } from 'config/urls';
import { ScreenNames } from 'helpers/screens';
import { isSupportedScreenName } from './isSupportedScreenName';

type Handler = (
  link: Omit<NavigationRecord, 'op'> & {
    navigation: Pick<NavigationProp<ParamListBase>, 'dispatch' | 'getParent'>;
  },
) => void;

/** Maps a link's operation to its handler. A link to an unknown screen does nothing. */
export const handlers: Record<string, Handler> = {
  navigate({ navigation, navigator, screen, data }) {
    if (!isSupportedScreenName(navigator) || !isSupportedScreenName(screen)) return;
    navigation.dispatch(
      navigateTo(ScreenNames[navigator], { screen: ScreenNames[screen], params: data }),
    );
  },

  push({ navigation, screen, data }) {
    if (!isSupportedScreenName(screen)) return;
    navigation.dispatch(StackActions.push(ScreenNames[screen], { ...data }));
  },

  replace({ navigation, screen, data }) {
    if (!isSupportedScreenName(screen) || !isSupportedScreenName(data.previousRoute)) return;
    navigation.dispatch(
      StackActions.replace(ScreenNames[screen], {
        screen: ScreenNames[screen],
        params: data,
        previousRoute: ScreenNames[data.previousRoute],
      }),
    );
  },

  close({ navigation }) {
    const parent = navigation.getParent();
    if (parent) parent.goBack();
    else navigation.dispatch(StackActions.pop());
  },
};
