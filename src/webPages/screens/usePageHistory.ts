import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { WebViewHandle } from 'webPages/webView/OrvoWebViewProps';

/** Connects a header's back button to a web view's history. Spread `page` on the web view. */
export function usePageHistory() {
  const navigation = useNavigation();
  const ref = useRef<WebViewHandle>(null);
  const [canGoBack, onNavigationChange] = useState(false);
  const goBackInPage = () => ref.current?.goBack() ?? false;

  return {
    page: { ref, onNavigationChange },
    canGoBack,
    goBackInPage,
    /** Goes back one web page, or leaves the screen if there is none. */
    goBack: () => goBackInPage() || navigation.goBack(),
  };
}
