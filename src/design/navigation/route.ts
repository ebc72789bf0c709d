import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationOptions, StackScreenProps } from '@react-navigation/stack';
import type { ScreenKey, ScreenNames } from 'helpers/screens';
import type { ReactNode } from 'react';

export type ScreenName = (typeof ScreenNames)[ScreenKey];

// Typed as a method, because TypeScript then allows a screen to declare more specific params.
type Screen = { draw(props: StackScreenProps<ParamListBase>): ReactNode }['draw'];

/**
 * Returns the options of a navigator whose presentation depends on the screen that opens inside it.
 */
type GetOptions = (opened: { route: { params?: { screen?: string } } }) => StackNavigationOptions;

/** One screen of a navigator. */
export type Route = {
  name: ScreenName;
  component: Screen;
  options?: StackNavigationOptions | GetOptions;
  initialParams?: object;
  /** Params with another id open the screen again, on top. By default, they replace the old ones. */
  getId?(opened: { params?: object }): string | undefined;
  /** When this key changes, the navigator closes the screen. */
  navigationKey?: string;
};

/** The props of each hub's stack: the screens that can open on top of any hub. */
export type HubProps = { sharedScreens: readonly Route[] };

/** Applies shared options to all routes. A route's own options take precedence. */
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

/** Removes the routes' own options, so that the options of their stack apply. */
export const withoutOptions = (routes: readonly Route[]): readonly Route[] =>
  routes.map(({ options: _, ...route }) => route);

declare global {
  namespace ReactNavigation {
    /**
     * Allows navigation to any screen by name. If a screen declares its params here, they are
     * checked at each call.
     */
    interface RootParamList extends Record<ScreenName, object | undefined> {}
  }
}

type Params = ReactNavigation.RootParamList;

/** The arguments of `navigate`: a screen name and its params. */
export type Destination = {
  [Name in ScreenName]: [screen: Name, params?: Params[Name]];
}[ScreenName];

/** For names that are only known at runtime. The params are not checked. */
export const toDestination = (screen: ScreenName, params?: object) =>
  [screen, params] as Destination;
