import { type NavigationProp, type ParamListBase, StackActions } from '@react-navigation/native';
import type { NavigationRecord } from 'config/urls';
import { ScreenNames } from 'helpers/screens';
import { navigateTo } from 'webPages/links/screensInTabs';
import { isSupportedScreenName } from './isSupportedScreenName';

type Handler = (
  link: Omit<NavigationRecord, 'op'> & {
    navigation: Pick<NavigationProp<ParamListBase>, 'dispatch' | 'getParent'>;
    onFailure: () => void;
  },
) => void;

/** Maps a link's operation to its handler, which calls `onFailure` if a screen does not exist. */
export const handlers: Record<string, Handler> = {
  navigate({ navigation, onFailure, navigator, screen, data }) {
    if (!isSupportedScreenName(navigator) || !isSupportedScreenName(screen)) return onFailure();
    navigation.dispatch(
      navigateTo(ScreenNames[navigator], { screen: ScreenNames[screen], params: data }),
    );
  },

  push({ navigation, onFailure, screen, data }) {
    if (!isSupportedScreenName(screen)) return onFailure();
    navigation.dispatch(StackActions.push(ScreenNames[screen], { ...data }));
  },

  replace({ navigation, onFailure, screen, data }) {
    const { previousRoute } = data;
    if (!isSupportedScreenName(screen) || !isSupportedScreenName(previousRoute)) return onFailure();
    navigation.dispatch(
      StackActions.replace(ScreenNames[screen], {
        screen: ScreenNames[screen],
        params: data,
        previousRoute: ScreenNames[previousRoute],
      }),
    );
  },

  close({ navigation }) {
    const parent = navigation.getParent();
    if (parent) parent.goBack();
    else navigation.dispatch(StackActions.pop());
  },
};
