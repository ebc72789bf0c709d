import { CommonActions, type NavigationProp } from '@react-navigation/native';
import { screens, UNTITLED_ANALYTICS_ELEMENT } from 'helpers/analyticsKeys';
import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';
import { ScreenNames } from 'helpers/screens';
import { buildSettings } from 'platform/buildSettings';

/** The page variant that contains the content pods for account linking. */
export const LINKING_PAGE = 'zuviz3.partyIdAccountLinking.modal';

/** The key of the pod with the invitation. */
export const INVITATION = '.setupYourAccount';

export const isPartyIdLegacySuccessURL = (url: string) =>
  url.startsWith(`${buildSettings.ORVO_URL_ORIGIN}partyid-linking-success`);

export const isPartyIdMobileSuccessURL = (url: string) =>
  /\/productsettings\/mobile\/?$/.test(getUrlOrUndefinedFromString(url)?.pathname ?? '');

/**
 * Returns the analytics name of the success screen for this address, or undefined if the address
 * does not mean success.
 */
export function findSuccess(url: string) {
  if (isPartyIdLegacySuccessURL(url)) return screens.partyIdAccountLinkingOrvoProductsSuccess;
  return isPartyIdMobileSuccessURL(url) ? screens.partyIdAccountLinkingMobileSuccess : undefined;
}

type Success = {
  navigator: Pick<NavigationProp<ReactNavigation.RootParamList>, 'dispatch'>;
  trackedScreen?: string;
};

/**
 * Opens the success screen in place of the invitation and the web page. Otherwise, the browser's Back
 * would return to them.
 */
export function navigateToPartyIdSuccessModal({
  navigator,
  trackedScreen = UNTITLED_ANALYTICS_ELEMENT,
}: Success) {
  const name = ScreenNames.PARTY_ID_ACCOUNT_LINKING_SUCCESS_MODAL;
  const params = { pageVariant: LINKING_PAGE, pod: '.success', trackedScreen };
  // The page can report success more than once. With a fixed key, the screen stays mounted.
  const routes = [{ key: name, name, params }];
  navigator.dispatch((state) => CommonActions.reset({ ...state, index: 0, routes }));
}
