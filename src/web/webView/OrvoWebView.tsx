import { environmentUrl } from 'config/urls';
import { toMirror } from 'platform/buildSettings/mirror';
import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { OrvoWebViewProps } from './OrvoWebViewProps';

/** A page of the operator's web site. */
export function OrvoWebView({ url, ref, onNavigationChange }: OrvoWebViewProps) {
  const view = useRef<WebView>(null);
  const canGoBack = useRef(false);

  useImperativeHandle(ref, () => ({
    goBack() {
      if (canGoBack.current) view.current?.goBack();
      return canGoBack.current;
    },
  }));

  return (
    <WebView
      ref={view}
      source={{ uri: toMirror(environmentUrl(url)) }}
      onNavigationStateChange={(state) => {
        canGoBack.current = state.canGoBack;
        onNavigationChange?.(state.canGoBack);
      }}
    />
  );
}
