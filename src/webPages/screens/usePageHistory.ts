import { useNavigation } from '@react-navigation/native';
import { dynamicWebView } from 'config/copy/contentScreens';
import { useRef, useState } from 'react';
import type { WebViewHandle } from 'webPages/webView/OrvoWebViewProps';

/**
 * Connects a header to a web view: its back button to the history, and its title to the open page.
 * Spread `page` on the web view.
 */
export function usePageHistory() {
  const navigation = useNavigation();
  const ref = useRef<WebViewHandle>(null);
  const [canGoBack, onNavigationChange] = useState(false);
  const [title, onTitleChange] = useState('');
  const goBackInPage = () => ref.current?.goBack() ?? false;

  return {
    page: { ref, onNavigationChange, onTitleChange },
    /** For a header that was given no title. */
    pageTitle: title || dynamicWebView.fallbackTitle,
    canGoBack,
    goBackInPage,
    /** Goes back one web page, or leaves the screen if there is none. */
    goBack: () => goBackInPage() || navigation.goBack(),
  };
}
