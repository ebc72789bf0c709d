import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationOptions, StackScreenProps } from '@react-navigation/stack';
import type { ScreenKey, ScreenNames } from 'helpers/screens';
import type { ReactNode } from 'react';

export type ScreenName = (typeof ScreenNames)[ScreenKey];

// A method's type, so that a screen may be more precise about the parameters it is opened with.
type Screen = { draw(props: StackScreenProps<ParamListBase>): ReactNode }['draw'];

/** For a navigator that is not always presented alike: they depend on the screen it is opened at. */
type GetOptions = (opened: { route: { params?: { screen?: string } } }) => StackNavigationOptions;

/** One place of a navigator. */
export type Route = {
  name: ScreenName;
  component: Screen;
  options?: StackNavigationOptions | GetOptions;
  initialParams?: object;
};

/** What each hub's stack is given: the screens that open on top of whichever hub the customer is in. */
export type HubProps = { sharedScreens: readonly Route[] };

/** Routes that share their options; what a route says itself wins. */
export const withOptions = (
  shared: StackNavigationOptions,
  routes: readonly Route[],
): readonly Route[] =>
  routes.map(({ options, ...route }) => ({
    ...route,
    options:
      typeof options === 'function'
        ? (opened) => ({ ...shared, ...options(opened) })
        : { ...shared, ...options },
  }));

/** Routes that follow the stack they stand in. */
export const withoutOptions = (routes: readonly Route[]): readonly Route[] =>
  routes.map(({ options: _, ...route }) => route);

declare global {
  namespace ReactNavigation {
    /**
     * Any screen can be opened from anywhere, by its name. A screen that declares its parameters here
     * has them checked wherever it is opened.
     */
    interface RootParamList extends Record<ScreenName, object | undefined> {}
  }
}

type Params = ReactNavigation.RootParamList;

/** What `navigate` takes: a screen's name, with its parameters. */
export type Destination = {
  [Name in ScreenName]: [screen: Name, params?: Params[Name]];
}[ScreenName];

/** For a name that is only known at run time, so that its parameters cannot be checked. */
export const toDestination = (screen: ScreenName, params?: object) =>
  [screen, params] as Destination;
