import {
  NavigationContainer as Container,
  DefaultTheme,
  type LinkingOptions,
} from '@react-navigation/native';
import { LoadingAnimationScreen } from 'design/splash/LoadingAnimationScreen';
import { getScreenTitle } from 'helpers/screens';
import type { PropsWithChildren } from 'react';
import { deeplinkConfiguration } from './deeplinkConfiguration';
import { getAddress } from './getAddress';

const linking: LinkingOptions<ReactNavigation.RootParamList> = {
  prefixes: ['vedezozaz://'],
  config: deeplinkConfiguration,
  getPathFromState: (state) => getAddress(state, deeplinkConfiguration.screens) || '/',
};

// Screens paint their own background, so that sheets can show what lies beneath them.
export const navigationTheme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: 'transparent' },
};

const documentTitle = {
  formatter: (options?: { title?: string }, route?: { name: string }) =>
    [options?.title ?? (route && getScreenTitle(route.name)), 'My Orvo']
      .filter(Boolean)
      .join(' · '),
};

/** Holds where the customer is; in a browser, its address and history follow. */
export const NavigationContainer = ({ children }: PropsWithChildren) => (
  <Container
    linking={linking}
    theme={navigationTheme}
    documentTitle={documentTitle}
    fallback={<LoadingAnimationScreen isPlaceholder />}
  >
    {children}
  </Container>
);
