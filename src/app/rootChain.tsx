import { ConsentLoadingOverlay } from 'account/privacy/ConsentLoadingOverlay';
import { ConsentScreens } from 'account/privacy/ConsentScreens';
import { LoadRemoteConfig } from 'config/remote';
import { QClientProvider } from 'core/gateway/QClientProvider';
import { store } from 'core/store';
import { persistor } from 'core/store/persistor';
import { AccessibilityFocusProvider } from 'design/focus';
import { loadLater } from 'design/navigation/loadLater';
import { LoadingAnimationScreen } from 'design/splash/LoadingAnimationScreen';
import { ErrorLayout } from 'design/status/ErrorLayout';
import { ThemeRoot } from 'design/theme';
import { ToastNotificationProvider } from 'design/toast/ToastNotificationProvider';
import { LivePersonProvider } from 'engagement/chat/LivePersonProvider';
import { AirshipProvider } from 'engagement/push/AirshipProvider';
import { noop } from 'helpers/values';
import type { ComponentType, PropsWithChildren } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { AnalyticsProvider } from 'telemetry/analytics/AnalyticsProvider';
import { ConsentProvider } from 'telemetry/consent/ConsentProvider';
import { AppDataLayerProvider } from 'telemetry/dataLayer';
import { LoggingProvider } from 'telemetry/logging';
import { TTIProvider } from 'telemetry/metrics/TTIProvider';
import { TargetProvider } from 'telemetry/personalisation/TargetProvider';
import { TraceProvider } from 'telemetry/tracing/TraceProvider';
import { NavigationContainer } from 'web/links/NavigationContainer';
import { ScriptBundleSwitcher } from './bundles/ScriptBundleSwitcher';
import { EnvironmentVariableProvider } from './environment/EnvironmentVariableProvider';
import { ErrorBoundary } from './errorBoundary/ErrorBoundary';
import { AppStatusCheck } from './gates/appStatus/AppStatusCheck';
import { SystemChrome } from './SystemChrome';
import { IdentityProviderPrefetch } from './signIn/IdentityProviderPrefetch';
import { OAuth2Wrapper } from './signIn/OAuth2Wrapper';

type Row = ComponentType<PropsWithChildren>;

/** A row with its settings. */
const withProps =
  <Props extends { children?: unknown }>(
    Component: ComponentType<Props>,
    settings: Omit<Props, 'children'>,
  ): Row =>
  ({ children }) => <Component {...({ ...settings, children } as Props)} />;

const StaticSplash = () => <LoadingAnimationScreen isPlaceholder />;

/** What only customers who are signed in see. */
const signedIn = loadLater(
  () => import('./behindSignIn'),
  ({ failure, retry }) =>
    failure ? <ErrorLayout error={failure} onPress={retry} /> : <StaticSplash />,
);

/** Whoever is signed in needs it now, everyone else once they have signed in. */
function preloadSignedIn() {
  const delay = store.getState().user.isAuthenticated ? 0 : 2000;
  // A failure is shown, with a way on, when it is needed.
  setTimeout(() => signedIn.fetch().catch(noop), delay);
}

/**
 * Everything that wraps the app, outermost first. A row can use only those above it, and a row
 * that waits holds back all below.
 */
export const rootChain: readonly Row[] = [
  // Test builds may run another script bundle, so this comes before anything else.
  ScriptBundleSwitcher,
  // An overwritten build setting mounts all that follows afresh.
  EnvironmentVariableProvider,
  ThemeRoot,
  // Needs the fonts, or a blank would stand between the phone's logo and ours.
  SystemChrome,
  withProps(StoreProvider, { store }),
  withProps(SafeAreaProvider, { initialMetrics: initialWindowMetrics }),
  IdentityProviderPrefetch,
  // From here on the fetched settings are known, or the app's own after a failed fetch.
  withProps(LoadRemoteConfig, { Splash: StaticSplash }),
  LoggingProvider,
  // Needs the logger.
  withProps(TraceProvider, { Splash: StaticSplash }),
  QClientProvider,
  // Needs the logger and the store.
  AppDataLayerProvider,
  TTIProvider,
  AirshipProvider,
  // Offers a restart when anything below cannot be drawn.
  withProps(ErrorBoundary, { save: persistor.flush }),
  // Its blocking screens have only what stands above.
  AppStatusCheck,
  AnalyticsProvider,
  // From here on the store holds what it held before the restart.
  withProps(PersistGate, { persistor, onBeforeLift: preloadSignedIn, loading: <StaticSplash /> }),
  ToastNotificationProvider,
  TargetProvider,
  AccessibilityFocusProvider,
  NavigationContainer,
  withProps(ConsentProvider, { LoadingComponent: ConsentLoadingOverlay }),
  ConsentScreens,
  LivePersonProvider,
  // Needs analytics, the data layer, the query cache, push and chat.
  withProps(OAuth2Wrapper, { save: persistor.flush }),
  // From here on the customer is signed in.
  signedIn.show('HomePreloader'),
  // Before the first web page, which may open a chat.
  signedIn.show('ChatProvider'),
  signedIn.show('OnboardingWrapper'),
  signedIn.show('CorvaneActivation'),
  signedIn.show('NotificationPrompt'),
  signedIn.show('UmlautProvider'),
  signedIn.show('StoriesProvider'),
  signedIn.show('TabBarProvider'),
  signedIn.show('LaunchNavigator'),
];
