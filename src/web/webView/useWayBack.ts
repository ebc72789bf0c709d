import { NavigationContext } from '@react-navigation/native';
import { device } from 'platform/device';
import type { PageEvent } from 'platform/webFrame/port';
import { use, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { BackHandler } from 'react-native';
import type { OrvoWebViewProps } from './OrvoWebViewProps';

type Frame = { uri: string; isShown: boolean; stepBack(): void };

function isStartPage(url: string, uri: string) {
  const [start] = uri.split('?');
  return url === uri || url === start || url === `${start}/`;
}

/** Knows whether there is a page behind this one, and leads there: for the owner and the phone. */
export function useWayBack(props: OrvoWebViewProps, { uri, isShown, stepBack }: Frame) {
  const { ref, onNavigationChange, isEmbeddedWebView, disableBack = false } = props;
  const navigation = use(NavigationContext);
  const canGoBack = useRef(false);

  function setCanGoBack(isPossible: boolean) {
    canGoBack.current = isPossible;
    onNavigationChange?.(isPossible);
  }

  function goBack() {
    const isPossible = canGoBack.current;
    if (isPossible) stepBack();
    return isPossible;
  }
  useImperativeHandle(ref, () => ({ goBack }));

  // The pages go with their frame.
  const forgetPages = useEffectEvent(() => canGoBack.current && setCanGoBack(false));
  useEffect(() => {
    if (!isShown) forgetPages();
  }, [isShown]);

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
