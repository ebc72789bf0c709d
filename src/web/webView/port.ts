import type { Ref } from 'react';

export type WebViewHandle = {
  /** Steps back one page, and answers whether there was one. */
  goBack(): boolean;
};

export type OrvoWebViewProps = {
  /** A path of the operator's site, or a full address. */
  url: string;
  ref?: Ref<WebViewHandle>;
  /** Told whether there is a page to go back to, each time that may have changed. */
  onNavigationChange?: (canGoBack: boolean) => void;
  /** Opens the first page without the customer's cookies. */
  disableCookies?: boolean;
  /** Lets the operator's chat assistant open on the page. */
  enableOrvoAssistant?: boolean;
  /** Notices when the customer buys a mobile deal. */
  monitorMobileDealPurchase?: boolean;
};
