import type { MediaCaptureGrant, MessageEvent, PageEvent } from 'platform/webFrame/port';
import type { Ref } from 'react';

export type WebViewHandle = {
  /** Steps back one page, and answers whether there was one. */
  goBack(): boolean;
};

export type OrvoWebViewProps = {
  /** A path of the operator's site, or a full address. */
  url: string;
  /** Values for the placeholders of the address. */
  urlParams?: Readonly<Record<string, string>>;
  /** Takes the address as it stands, whatever the build's environment. */
  isDebugMode?: boolean;
  ref?: Ref<WebViewHandle>;

  /** Told whether there is a page to go back to, each time that may have changed. */
  onNavigationChange?: (canGoBack: boolean) => void;
  onUrlChange?: (url: string) => void;
  onLoadStart?: (event: PageEvent) => void;
  /** Gets all that the page posts; `readMessageTag` tells what it is. */
  onMessage?: (event: MessageEvent) => void;
  /** On unless switched off: the app acts on the tags it knows. */
  enablePubSub?: boolean;

  /** The phone's back button never leaves the screen. */
  disableBack?: boolean;
  /** The first page counts as having nothing behind it. */
  isEmbeddedWebView?: boolean;
  /** Links open in a modal, and this view stays on its page. */
  openLinksInModal?: boolean;
  /** Covers the view until its first page is ready. */
  showLoadingAnimation?: boolean;
  mediaCapturePermissionGrantType?: MediaCaptureGrant;

  /** Sends no cookie header with the first request, and has nothing recorded. */
  disableCookies?: boolean;
  /** Adds the single sign-on cookies, which let pages change the account. */
  includeMutationCookies?: boolean;
  /** On unless switched off: tells pages the customer's country. */
  includeGeoCookie?: boolean;
  /** Hands the app's sales session, and so its basket, to the page. */
  enableGsmSessionId?: boolean;
  /** Lets the operator's chat assistant open, which hides from pages that know they are in the app. */
  enableOrvoAssistant?: boolean;

  /** Either one notices both kinds of purchase. */
  monitorMobileDealPurchase?: boolean;
  shouldMonitorZELTPurchase?: boolean;
  /** Called when a smart TV set or a streaming box has been bought. */
  setHasPurchasedZELTRef?: () => void;
};
