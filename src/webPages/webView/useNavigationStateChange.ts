import { NavigationContext } from '@react-navigation/native';
import { environmentUrl, shouldProvideDevUrl } from 'config/urls';
import { ScreenNames } from 'helpers/screens';
import type { NavigationEvent, PageEvent, WebFrameHandle } from 'platform/webFrame/port';
import { type RefObject, use, useRef } from 'react';
import { Platform } from 'react-native';
import type { OrvoWebViewProps } from './OrvoWebViewProps';
import { usePurchaseDetection } from './purchases/usePurchaseDetection';
import { useRefetchAfterVisit } from './purchases/useRefetchAfterVisit';

type Tools = {
  frame: RefObject<WebFrameHandle | null>;
  updateCanGoBack(event: PageEvent): void;
  isRefused(url: string): boolean;
  mayContinue(url: string): boolean;
};

/** Returns a function that is called each time the web view's page changes. */
export function useNavigationStateChange(props: OrvoWebViewProps, tools: Tools) {
  const { urlParams, isDebugMode, onUrlChange, openLinksInModal } = props;
  const { frame, updateCanGoBack, isRefused, mayContinue } = tools;
  // Undefined during the onboarding, which shows web pages before there is a navigator.
  const navigation = use(NavigationContext);
  const checkWebviewURLForPurchase = usePurchaseDetection(props);
  const followVisit = useRefetchAfterVisit();
  const lastReported = useRef<string>(undefined);

  function stayOnPage(isNewPage: boolean) {
    if (Platform.OS !== 'android') return frame.current?.stopLoading();
    // Android reports a load only after the new page has replaced the old one, so go back to the
    // old page. Android reports another load if the new page changes its own history meanwhile.
    if (isNewPage) frame.current?.goBack();
  }

  function divertToModal(url: string, isNewPage: boolean) {
    stayOnPage(isNewPage);
    navigation?.navigate(ScreenNames.WEB_VIEW_MODAL, { title: '', url, testID: 'web-view' });
  }

  return function webViewOnNavigationStateChanged(event: NavigationEvent) {
    const url = shouldProvideDevUrl()
      ? environmentUrl(event.url, urlParams, isDebugMode)
      : event.url;
    const isNewPage = url !== lastReported.current;
    lastReported.current = url;
    if (isNewPage) onUrlChange?.(url);

    const followsLink = event.navigationType === 'click' || event.canGoBack;
    if (openLinksInModal && followsLink) return divertToModal(url, isNewPage);

    updateCanGoBack(event);
    // If Android has tried to load a refused telephone number, its error page is no longer loading.
    const isBlocked = event.loading ? !mayContinue(event.url) : isRefused(event.url);
    if (isBlocked) return stayOnPage(isNewPage);
    checkWebviewURLForPurchase(url);
    followVisit(url);
  };
}
