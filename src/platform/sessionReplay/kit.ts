// Do not use the package's newer `CSQ`: it ignores an opt-out that is made before the start.
import Contentsquare, { CSMask, CSWebView } from '@contentsquare/react-native-bridge';
import { cloneElement, createElement, type ReactElement } from 'react';
import type { SessionReplay } from './port';

type Page = { url: string };
type Load = { nativeEvent: Page };

type WebViewProps = {
  userAgent?: string;
  onLoadStart?(event: Load): void;
  onLoadEnd?(event: Load): void;
  onNavigationStateChange?(page: Page): void;
};

/** On Android, the kit shows an empty page until it is ready. Ignore that page. */
const isOurs = ({ url }: Page) => url !== 'about:blank';

function WebViewWrapper({ children }: { children: ReactElement<WebViewProps> }) {
  const { userAgent, onLoadStart, onLoadEnd, onNavigationStateChange } = children.props;
  const webView = cloneElement(children, {
    // Web pages recognise a recorded view by the word "CS_WebView" in the user agent. The kit adds
    // it only to the default user agent.
    userAgent: `${userAgent} CS_WebView`,
    onLoadStart: (event) => isOurs(event.nativeEvent) && onLoadStart?.(event),
    onLoadEnd: (event) => isOurs(event.nativeEvent) && onLoadEnd?.(event),
    onNavigationStateChange: (page) => isOurs(page) && onNavigationStateChange?.(page),
  });
  return createElement(CSWebView, null, webView);
}

export const sessionReplay: SessionReplay = {
  optIn: Contentsquare.optIn,
  optOut: Contentsquare.optOut,
  start: Contentsquare.start,
  setDefaultMasking: Contentsquare.setDefaultMasking,
  sendVariable: Contentsquare.sendDynamicVar,
  sendScreenView: Contentsquare.send,
  handleUrl: Contentsquare.handleUrl,
  subscribeToLink(listener) {
    const subscription = Contentsquare.onSessionReplayLinkChange(listener);
    return () => subscription.remove();
  },
  // Takes the place of a text in a row, so it has to shrink like one.
  Mask: ({ children }) => createElement(CSMask, { style: { flexShrink: 1 } }, children),
  WebViewWrapper,
};
