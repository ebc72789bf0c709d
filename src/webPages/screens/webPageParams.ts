import { isTrue } from 'helpers/values';
import type { OrvoWebViewProps } from 'webPages/webView/OrvoWebViewProps';

/** Links pass booleans as text. */
export type Switch = boolean | string;

/** The params of a screen that shows a web page. */
export type WebPageParams = {
  title?: string;
  /** Defaults to the front page. */
  url?: string;
  testID?: string;
  disableCookies?: Switch;
  enableOrvoAssistant?: Switch;
  enableGsmSessionId?: Switch;
  monitorMobileDealPurchase?: Switch;
  shouldMonitorZELTPurchase?: Switch;
  showLoadingAnimation?: Switch;
  /**
   * Set to true when the customer buys a smart TV or a streaming box. The screen that opened the
   * web page reads the ref when the customer returns.
   */
  hasPurchasedZELTRef?: { current: boolean };
};

/** The first screen of a modal flow has a close button, later ones a back button. */
export type WebModalParams = WebPageParams & { isFirstScreen?: Switch };

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      'webViewModal.modal': WebModalParams | undefined;
    }
  }
}

export const toWebViewProps = ({
  url = '/',
  hasPurchasedZELTRef,
  ...params
}: WebPageParams): OrvoWebViewProps => ({
  url,
  disableCookies: isTrue(params.disableCookies),
  enableOrvoAssistant: isTrue(params.enableOrvoAssistant),
  enableGsmSessionId: isTrue(params.enableGsmSessionId),
  monitorMobileDealPurchase: isTrue(params.monitorMobileDealPurchase),
  shouldMonitorZELTPurchase: isTrue(params.shouldMonitorZELTPurchase),
  showLoadingAnimation: isTrue(params.showLoadingAnimation),
  setHasPurchasedZELTRef() {
    if (hasPurchasedZELTRef) hasPurchasedZELTRef.current = true;
  },
});
