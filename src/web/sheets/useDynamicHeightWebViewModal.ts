import { useFocusEffect } from '@react-navigation/native';
import { screens } from 'helpers/analyticsKeys';
import { useCallback, useRef, useState } from 'react';
import { BackHandler } from 'react-native';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import type { WebViewHandle } from 'web/webView/webView';

type Options = { url: string; testID?: string; goBackWithAnimation: () => boolean };

/** The way back leads through the pages first, and then out of the sheet. */
export function useDynamicHeightWebViewModal({ url, testID, goBackWithAnimation }: Options) {
  const { trackScreen } = useAnalytics();
  const webView = useRef<WebViewHandle>(null);
  const [canGoBack, setCanGoBack] = useState(false);

  const goBack = useCallback(
    () => webView.current?.goBack() || goBackWithAnimation(),
    [goBackWithAnimation],
  );

  useFocusEffect(
    useCallback(
      () => trackScreen(`${screens.webview}-${testID}`, { url }),
      [trackScreen, testID, url],
    ),
  );
  useFocusEffect(
    useCallback(() => {
      const listener = BackHandler.addEventListener('hardwareBackPress', goBack);
      return () => listener.remove();
    }, [goBack]),
  );

  return { webView, canGoBack, setCanGoBack, goBack };
}
