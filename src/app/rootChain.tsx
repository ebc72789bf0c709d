import { ConsentLoadingOverlay } from 'account/privacy/ConsentLoadingOverlay';
import { ConsentScreens } from 'account/privacy/ConsentScreens';
import { LoadRemoteConfig } from 'config/remote';
import { QClientProvider } from 'core/gateway/cache/QClientProvider';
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
import { LinkInbox } from 'webPages/links/LinkInbox';
import { NavigationContainer } from 'webPages/links/NavigationContainer';
import { ScriptBundleSwitcher } from './bundles/ScriptBundleSwitcher';
import { EnvironmentVariableProvider } from './environment/EnvironmentVariableProvider';
import { ErrorBoundary } from './errorBoundary/ErrorBoundary';
import { AppStatusCheck } from './gates/appStatus/AppStatusCheck';
import { SystemChrome } from './SystemChrome';
import { IdentityProviderPreloader } from './signIn/IdentityProviderPreloader';
import { OAuth2Wrapper } from './signIn/OAuth2Wrapper';

type Row = ComponentType<PropsWithChildren>;

/** Returns a component that has these props already set. */
const withProps =
  <Props extends { children?: unknown }>(
    Component: ComponentType<Props>,
    settings: Omit<Props, 'children'>,
  ): Row =>
  ({ children }) => <Component {...({ ...settings, children } as Props)} />;

const StaticSplash = () => <LoadingAnimationScreen isPlaceholder />;

/** The components that only signed-in customers need, loaded as one script. */
const signedIn = loadLater(
  () => import('./behindSignIn'),
  ({ failure, retry }) =>
    failure ? <ErrorLayout error={failure} onPress={retry} /> : <StaticSplash />,
);

/**
 * Loads the script for signed-in customers in advance: immediately if the customer is signed in,
 * and otherwise after a short delay.
 */
function preloadSignedIn() {
  const delay = store.getState().user.isAuthenticated ? 0 : 2000;
  // Ignore errors here. They are shown when the script is needed, with a way to retry.
  setTimeout(() => signedIn.fetch().catch(noop), delay);
}

/**
 * The components that wrap the app, outermost first. Each component can only use those before it in
 * this list. While one of them waits, the later ones are not rendered.
 */
export const rootChain: readonly Row[] = [
  // Comes first, because test builds may load another script bundle.
  ScriptBundleSwitcher,
  // Remounts all later components when a build setting is overridden.
  EnvironmentVariableProvider,
  // Keeps links until the gates are open. Comes before everything that waits, so that none is lost.
  LinkInbox,
  ThemeRoot,
  // Hides the phone's splash screen. Needs the fonts from `ThemeRoot`, or a blank screen would
  // appear before our own splash.
  SystemChrome,
  withProps(StoreProvider, { store }),
  withProps(SafeAreaProvider, { initialMetrics: initialWindowMetrics }),
  IdentityProviderPreloader,
  // From here on, remote settings are available. If they could not be fetched, their defaults
  // apply.
  withProps(LoadRemoteConfig, { Splash: StaticSplash }),
  LoggingProvider,
  // Needs the logger.
  withProps(TraceProvider, { Splash: StaticSplash }),
  QClientProvider,
  // Needs the logger and the store.
  AppDataLayerProvider,
  TTIProvider,
  AirshipProvider,
  // Shows a restart button if a later component fails to render.
  withProps(ErrorBoundary, { save: persistor.flush }),
  // The blocking screens can only use the components before this one.
  AppStatusCheck,
  AnalyticsProvider,
  // From here on, the store has been restored.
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
  // From here on, the customer is signed in.
  signedIn.show('HomePreloader'),
  // Comes before the first web page, because web pages can open a chat.
  signedIn.show('ChatProvider'),
  signedIn.show('OnboardingWrapper'),
  signedIn.show('CorvaneActivation'),
  signedIn.show('NotificationPrompt'),
  signedIn.show('UmlautProvider'),
  signedIn.show('StoriesProvider'),
  signedIn.show('LaunchNavigator'),
];
