import { NavigationContext } from '@react-navigation/native';
import { device } from 'platform/device';
import type { PageEvent } from 'platform/webFrame/port';
import { use, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { BackHandler } from 'react-native';
import type { OrvoWebViewProps } from './OrvoWebViewProps';

type Frame = { uri: string; isShown: boolean; isConnected: boolean; stepBack(): void };

function isStartPage(url: string, uri: string) {
  const [start] = uri.split('?');
  return url === uri || url === start || url === `${start}/`;
}

/** Knows whether there is a page behind this one, and leads there: for the owner and the phone. */
export function useWayBack(props: OrvoWebViewProps, frame: Frame) {
  const { uri, isShown, isConnected, stepBack } = frame;
  const { ref, onNavigationChange, isEmbeddedWebView, disableBack = false } = props;
  const navigation = use(NavigationContext);
  const canGoBack = useRef(false);

  function setCanGoBack(isPossible: boolean) {
    canGoBack.current = isPossible;
    onNavigationChange?.(isPossible && isConnected);
  }

  function goBack() {
    // Without a network the page before would not load, and the open one would be lost.
    const isPossible = canGoBack.current && isConnected;
    if (isPossible) stepBack();
    return isPossible;
  }
  useImperativeHandle(ref, () => ({ goBack }));

  // The pages go with their frame, and are out of reach without a network.
  const isWithinReach = isShown && isConnected;
  const tellReach = useEffectEvent((canReachPages: boolean) => {
    if (!canGoBack.current) return;
    canGoBack.current = isShown;
    onNavigationChange?.(canReachPages);
  });
  useEffect(() => tellReach(isWithinReach), [isWithinReach]);

  // A tab that is not in front keeps its web view, but not the button.
  const answerButton = useEffectEvent(
    () => (navigation?.isFocused() ?? true) && (disableBack || goBack()),
  );
  useEffect(() => {
    if (device.os !== 'android') return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => answerButton());
    return () => listener.remove();
  }, []);

  return function updateCanGoBack(event: PageEvent) {
    setCanGoBack(event.canGoBack && !(isEmbeddedWebView && isStartPage(event.url, uri)));
  };
}
