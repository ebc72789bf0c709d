import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { WebViewHandle } from 'web/webView/OrvoWebViewProps';

/** Joins a header's arrow to the pages beneath it: spread `page` on the web view. */
export function usePageHistory() {
  const navigation = useNavigation();
  const ref = useRef<WebViewHandle>(null);
  const [canGoBack, onNavigationChange] = useState(false);
  const goBackInPage = () => ref.current?.goBack() ?? false;

  return {
    page: { ref, onNavigationChange },
    canGoBack,
    goBackInPage,
    /** Through the pages first, and then out of the screen. */
    goBack: () => goBackInPage() || navigation.goBack(),
  };
}
