import { useFocusEffect } from '@react-navigation/native';
import { useBackButton } from 'design/sheets';
import { screens } from 'helpers/analyticsKeys';
import { useCallback, useRef, useState } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import type { WebViewHandle } from 'web/webView/OrvoWebViewProps';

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

  const screenName = testID ? `${screens.webview}-${testID}` : screens.webview;
  useFocusEffect(
    useCallback(() => trackScreen(screenName, { url }), [trackScreen, screenName, url]),
  );
  useBackButton(goBack);

  return { webView, canGoBack, setCanGoBack, goBack };
}
