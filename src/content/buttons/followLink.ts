import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import type { NavigationRecord } from 'config/urls';
import { ScreenNames } from 'helpers/screens';
import { navigateTo } from 'webPages/links/screensInTabs';

type Navigator = { dispatch(action: NavigationAction): void };
type Parent = Navigator & { getState(): { routes: { name: string }[] } | undefined };

const routeNames = new Map<string, string>(Object.entries(ScreenNames));

/** Performs the navigation that an app link describes, or calls `onFailure` if there is none. */
export function followLink(
  navigation: Navigator & { getParent(): Parent | undefined },
  link: NavigationRecord,
  onFailure: () => void,
) {
  const { op, data } = link;
  const parent = navigation.getParent();
  if (op === 'goback') return navigation.dispatch(CommonActions.goBack());
  if (op === 'close') {
    return parent
      ? parent.dispatch(CommonActions.goBack())
      : navigation.dispatch(StackActions.pop());
  }

  const screen = routeNames.get(link.screen);
  if (!screen) return onFailure();
  if (op === 'push') return navigation.dispatch(StackActions.push(screen, { ...data }));

  const first = parent?.getState()?.routes.find(({ name }) => /navigator/i.test(name))?.name;
  const navigator = link.navigator ? routeNames.get(link.navigator) : (first ?? screen);
  if (!navigator) return onFailure();

  const params = { screen, params: data };
  if (op === 'navigate') return navigation.dispatch(navigateTo(navigator, params));
  if (op === 'replace') return navigation.dispatch(StackActions.replace(navigator, params));
  onFailure();
}
