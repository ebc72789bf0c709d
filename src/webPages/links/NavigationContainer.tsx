import {
  NavigationContainer as Container,
  DefaultTheme,
  type NavigationAction,
  type NavigationState,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { addTask, updateOpenTasks } from 'core/session/openTasks';
import { forgetAddress } from 'design/navigation/forgetAddress';
import { LoadingAnimationScreen } from 'design/splash/LoadingAnimationScreen';
import { type PropsWithChildren, use, useEffect, useRef, useState } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { useRouteTrace } from 'telemetry/tracing/useRouteTrace';
import { createLinking } from './createLinking';
import { getDeeplinkConfiguration } from './deeplinkConfiguration';
import { followInSteps } from './followInSteps';
import { hasOpenedScreen } from './hasOpenedScreen';
import { LinkInboxContext } from './LinkInbox';
import { getTabAction } from './screensInTabs';
import { DeepLinkHandlerContext } from './useDeepLinkHandler';
import { useFollowLinks } from './useFollowLinks';
import { useTrackLaunch } from './useTrackLaunch';

// Transparent, so that sheets can show the screen underneath. Each screen has a background of its
// own.
export const navigationTheme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: 'transparent' },
};

const documentTitle = {
  formatter: (options?: { title?: string }) =>
    [options?.title, 'My Orvo'].filter(Boolean).join(' · '),
};

/**
 * Renders the navigation container and follows links. In a browser, the address and the history
 * match the open screen.
 */
export function NavigationContainer({ children }: PropsWithChildren) {
  const container = useNavigationContainerRef();
  const [configuration] = useState(getDeeplinkConfiguration);
  const { getLink } = use(LinkInboxContext);
  const [linking] = useState(() => createLinking(configuration, getLink));
  const { containerKey, followLink, followPendingLink } = useFollowLinks(container, configuration);
  useTrackLaunch();
  const { clearAepExperimentQueue } = useAnalytics();
  const traceRoute = useRouteTrace();
  const previousRoute = useRef<string>(undefined);

  useEffect(
    () =>
      addTask(() => {
        const state = container.current?.getRootState();
        return !!state && hasOpenedScreen(state);
      }),
    [container],
  );

  function updateRoute() {
    updateOpenTasks();
    previousRoute.current = container.getCurrentRoute()?.name;
    followPendingLink();
  }

  function handleRouteChange(state?: NavigationState) {
    // The navigators have unmounted, because the customer has signed out. The next customer must not
    // start on the same page, or be reported to see the same experiments.
    if (!state) clearAepExperimentQueue();
    // Do this again before the first screen after a sign-in. If somebody has pressed "Back" on the
    // login screen, the library would otherwise still know the last customer's screens.
    if (!state || !previousRoute.current) forgetAddress();
    traceRoute(container.getCurrentRoute()?.name, previousRoute.current);
    updateRoute();
  }

  function navigateInTabs(action: NavigationAction) {
    const tabAction = getTabAction(action);
    if (tabAction) followInSteps(tabAction, container);
    else if (__DEV__) console.warn('No navigator handled', action);
  }

  return (
    <DeepLinkHandlerContext value={followLink}>
      <Container
        key={containerKey}
        ref={container}
        linking={linking}
        theme={navigationTheme}
        documentTitle={documentTitle}
        fallback={<LoadingAnimationScreen isPlaceholder />}
        onReady={updateRoute}
        onStateChange={handleRouteChange}
        onUnhandledAction={navigateInTabs}
      >
        {children}
      </Container>
    </DeepLinkHandlerContext>
  );
}
