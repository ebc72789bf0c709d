import { useBackButton } from 'design/sheets';
import { screens } from 'helpers/analyticsKeys';
import { useCallback, useRef, useState } from 'react';
import { useTrackPage } from 'web/screens/useTrackPage';
import type { WebViewHandle } from 'web/webView/OrvoWebViewProps';

type Options = { url: string; testID?: string; goBackWithAnimation: () => boolean };

/** Makes Back go through the web pages first, and then leave the sheet. */
export function useDynamicHeightWebViewModal({ url, testID, goBackWithAnimation }: Options) {
  const webView = useRef<WebViewHandle>(null);
  const [canGoBack, setCanGoBack] = useState(false);

  const goBack = useCallback(
    () => webView.current?.goBack() || goBackWithAnimation(),
    [goBackWithAnimation],
  );

  useTrackPage(screens.webview, { url, testID });
  useBackButton(goBack);

  return { webView, canGoBack, setCanGoBack, goBack };
}
