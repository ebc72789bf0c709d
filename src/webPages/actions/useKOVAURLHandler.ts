import { useNavigation } from '@react-navigation/native';
import { tv } from 'config/copy/tv';
import { environmentUrl, parseNavigationUrl } from 'config/urls';
import { ScreenNames } from 'helpers/screens';
import { noop } from 'helpers/values';
import { usePushUserToBrowser } from 'webPages/browser/usePushUserToBrowser';
import { navigateTo } from 'webPages/links/screensInTabs';
import { useDeepLinkHandler } from 'webPages/links/useDeepLinkHandler';
import { useVendraNavigation } from './catalogue/useVendraNavigation';
import { getExitDialogTexts } from './getExitDialogTexts';
import {
  getNavigationType,
  SupportedNavigationActions as kinds,
  type NavigationKind,
} from './getNavigationType';
import { useNavigateKOVASchemeURL } from './scheme/useNavigateKOVASchemeURL';
import type { URLAction } from './urlAction';

type Operation = (action: URLAction) => void;

/**
 * Returns a function that opens a link from the content service, starting from the current screen.
 */
export function useKOVAURLHandler() {
  const operations: Record<NavigationKind, Operation> = {
    [kinds.OPEN_WEBVIEW_MODAL]: useNavigateToWebview(),
    [kinds.PUSH_USER_TO_BROWSER_ALERT]: usePushUserToBrowserAlert(),
    [kinds.OPEN_ORVO_URL_APP_DEEPLINK]: useNavigateToURLAppDeeplink(),
    [kinds.OPEN_CORV_NAVIGATOR]: useNavigateToCORV(),
    [kinds.OPEN_VENDRA_KOVA_SCHEME_URL]: useNavigateVendraKOVASchemeURL(),
    [kinds.OPEN_KOVA_SCHEME_URL]: useNavigateKOVASchemeURL(),
    [kinds.OPEN_URL_REDIRECT]: useNavigateToURLRedirect(),
    [kinds.UNKNOWN]: noop,
  };

  return (action?: URLAction | null) => {
    if (action) operations[getNavigationType(action)](action);
  };
}

function useNavigateToWebview(): Operation {
  const { navigate } = useNavigation();
  return ({ url, heading, testID, isCustomerActionWebView }) => {
    const page = { title: heading ?? '', url, testID: testID ?? '' };
    if (isCustomerActionWebView) {
      navigate(ScreenNames.CUSTOMER_ACTIONS_WEB_VIEW_MODAL, { ...page, url: environmentUrl(url) });
    } else {
      navigate(ScreenNames.WEB_VIEW_MODAL, page);
    }
  };
}

function usePushUserToBrowserAlert(): Operation {
  const { pushUserToBrowser } = usePushUserToBrowser();
  return ({ url, exitDialog }) => {
    if (url) pushUserToBrowser(url, ...getExitDialogTexts(exitDialog));
  };
}

function useNavigateToURLAppDeeplink(): Operation {
  const follow = useDeepLinkHandler();
  return ({ url }) => url && follow(url);
}

function useNavigateToCORV(): Operation {
  const { navigate } = useNavigation();
  return () =>
    navigate(ScreenNames.MODAL_NAVIGATOR, { screen: ScreenNames.CORV_ONBOARDING_NAVIGATOR });
}

function useNavigateVendraKOVASchemeURL(): Operation {
  const { nav } = useVendraNavigation();
  return ({ id, url: link = '' }) => {
    const url = parseNavigationUrl(link)?.data.url;
    if (url) nav({ url: String(url), title: tv.title, testID: id });
  };
}

function useNavigateToURLRedirect(): Operation {
  const { dispatch } = useNavigation();
  return ({ url }) => url && dispatch(navigateTo(url));
}
