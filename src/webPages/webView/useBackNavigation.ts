import { NavigationContext } from '@react-navigation/native';
import type { PageEvent } from 'platform/webFrame/port';
import { use, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { BackHandler, Platform } from 'react-native';
import type { OrvoWebViewProps } from './OrvoWebViewProps';

type Frame = { uri: string; isShown: boolean; isConnected: boolean; stepBack(): void };

function isStartPage(url: string, uri: string) {
  const [start] = uri.split('?');
  return url === uri || url === start || url === `${start}/`;
}

/**
 * Lets the parent component and the phone's back button go back through the web view's pages.
 * Returns a function to call after each navigation.
 */
export function useBackNavigation(props: OrvoWebViewProps, frame: Frame) {
  const { uri, isShown, isConnected, stepBack } = frame;
  const { ref, onNavigationChange, isEmbeddedWebView, disableBack = false } = props;
  const navigation = use(NavigationContext);
  const canGoBack = useRef(false);

  function setCanGoBack(isPossible: boolean) {
    canGoBack.current = isPossible;
    onNavigationChange?.(isPossible && isConnected);
  }

  function goBack() {
    // While offline, the previous page would not load, and the open one would be lost.
    const isPossible = canGoBack.current && isConnected;
    if (isPossible) stepBack();
    return isPossible;
  }
  useImperativeHandle(ref, () => ({ goBack }));

  // The history is lost when the frame unmounts, and cannot be used while offline.
  const canUseHistory = isShown && isConnected;
  const reportHistory = useEffectEvent((canGoBackNow: boolean) => {
    if (!canGoBack.current) return;
    canGoBack.current = isShown;
    onNavigationChange?.(canGoBackNow);
  });
  useEffect(() => reportHistory(canUseHistory), [canUseHistory]);

  // A tab in the background keeps its web view, but must not handle the back button.
  const handleBackButton = useEffectEvent(
    () => (navigation?.isFocused() ?? true) && (disableBack || goBack()),
  );
  useEffect(() => {
    if (Platform.OS !== 'android') return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => handleBackButton());
    return () => listener.remove();
  }, []);

  return function updateCanGoBack(event: PageEvent) {
    setCanGoBack(event.canGoBack && !(isEmbeddedWebView && isStartPage(event.url, uri)));
  };
}
