import { useBackButton } from 'design/sheets';
import { screens } from 'helpers/analyticsKeys';
import { useCallback } from 'react';
import { usePageHistory } from 'webPages/screens/usePageHistory';
import { useTrackPage } from 'webPages/screens/useTrackPage';

type Options = { url: string; testID?: string; goBackWithAnimation: () => boolean };

/** Makes Back go through the web pages first, and then leave the sheet. */
export function useDynamicHeightWebViewModal({ url, testID, goBackWithAnimation }: Options) {
  const { page, canGoBack } = usePageHistory();
  const webView = page.ref;

  const goBack = useCallback(
    () => webView.current?.goBack() || goBackWithAnimation(),
    [webView, goBackWithAnimation],
  );

  useTrackPage(screens.webview, { url, testID });
  useBackButton(goBack);

  return { page, canGoBack, goBack };
}
