import type { MediaCaptureGrant, MessageEvent, PageEvent } from 'platform/webFrame/port';
import type { Ref } from 'react';

export type WebViewHandle = {
  /** Goes back one page. Returns false if there is none. */
  goBack(): boolean;
};

export type OrvoWebViewProps = {
  /** A path of the operator's site, or a full address. */
  url: string;
  /** Values for the placeholders in the address. */
  urlParams?: Readonly<Record<string, string>>;
  /** Opens the address unchanged, without adapting it to the build's environment. */
  isDebugMode?: boolean;
  ref?: Ref<WebViewHandle>;

  /**
   * Called with whether the web view has an earlier page to go back to: after each navigation, and
   * when the connection is lost or returns.
   */
  onNavigationChange?: (canGoBack: boolean) => void;
  onUrlChange?: (url: string) => void;
  onLoadStart?: (event: PageEvent) => void;
  /** Called with every message from the page. `readMessageTag` returns the message's tag. */
  onMessage?: (event: MessageEvent) => void;
  /** Lets the app act on the page's messages. Defaults to true. */
  enablePubSub?: boolean;

  /** Disables the phone's back button. */
  disableBack?: boolean;
  /** Never goes back beyond the start page, even if the history contains earlier pages. */
  isEmbeddedWebView?: boolean;
  /** Opens links in a modal, while this view stays on its page. */
  openLinksInModal?: boolean;
  /** Shows an animation until the first page is ready. */
  showLoadingAnimation?: boolean;
  mediaCapturePermissionGrantType?: MediaCaptureGrant;

  /** Sends no cookies with the first request, and leaves the page out of session recordings. */
  disableCookies?: boolean;
  /** Adds the single sign-on cookies, with which pages can change the account. */
  includeMutationCookies?: boolean;
  /** Adds a cookie with the customer's country. Defaults to true. */
  includeGeoCookie?: boolean;
  /** Shares the app's sales session with the page, so that both use the same basket. */
  enableGsmSessionId?: boolean;
  /**
   * Shows the site's chat assistant. The site hides the assistant if it receives the cookie with
   * the app's version, so that cookie is left out.
   */
  enableOrvoAssistant?: boolean;

  /**
   * Set this or `shouldMonitorZELTPurchase` to detect purchases. Each of them detects every kind of
   * purchase.
   */
  monitorMobileDealPurchase?: boolean;
  shouldMonitorZELTPurchase?: boolean;
  /** Called when the customer has bought a smart TV or a streaming box. */
  setHasPurchasedZELTRef?: () => void;
};
