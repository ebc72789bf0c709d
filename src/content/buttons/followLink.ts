import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import type { NavigationRecord } from 'config/urls';
import { ScreenNames } from 'helpers/screens';

type Navigation = {
  dispatch(action: NavigationAction): void;
  getParent():
    | (Navigation & { getState(): { routes: { name: string }[] } | undefined })
    | undefined;
};

const routeNames = new Map<string, string>(Object.entries(ScreenNames));

/** Does what a button's link says. A link to a screen that does not exist does nothing. */
export function followLink(navigation: Navigation, link: NavigationRecord) {
  const { op, data } = link;
  const parent = navigation.getParent();
  if (op === 'goback' || (op === 'close' && parent)) {
    return (op === 'close' ? parent : navigation)?.dispatch(CommonActions.goBack());
  }
  if (op === 'close') return navigation.dispatch(StackActions.pop());

  const screen = routeNames.get(link.screen);
  if (!screen) return;
  if (op === 'push') return navigation.dispatch(StackActions.push(screen, { ...data }));

  const nearest = parent?.getState()?.routes.find(({ name }) => /navigator/i.test(name))?.name;
  const navigator = link.navigator ? routeNames.get(link.navigator) : (nearest ?? screen);
  if (!navigator) return;

  const params = { screen, params: data };
  if (op === 'replace') navigation.dispatch(StackActions.replace(navigator, params));
  // Without `pop`, a place that is open further down would be opened a second time.
  if (op === 'navigate') {
    navigation.dispatch(CommonActions.navigate(navigator, { ...params, pop: true }, { pop: true }));
  }
}
