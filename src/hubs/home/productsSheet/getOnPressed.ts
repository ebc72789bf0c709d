import { parseNavigationUrl } from 'config/urls/appLinks';
import type { ContentCta } from 'core/content';
import type { ScreenName } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { isSupportedScreenName } from 'webPages/actions/scheme/isSupportedScreenName';

export type NavigateInSheet = (name: ScreenName, params: object) => void;

const sheetNavigators = ['CUSTOMER_PRODUCTS_NAVIGATOR', 'DYNAMIC_HEIGHT_WEB_VIEW_MODAL'];

/**
 * Returns a press handler that opens a web page inside the sheet. Undefined if the link opens
 * anything else.
 */
export function getOnPressed(navigate: NavigateInSheet, { key, url: link = '' }: ContentCta) {
  const { navigator = '', screen, data } = parseNavigationUrl(link) ?? {};
  const { url, title = '' } = data ?? {};
  if (!url || !sheetNavigators.includes(navigator) || !isSupportedScreenName(screen)) {
    return undefined;
  }
  return () =>
    navigate(ScreenNames[screen], { title, url, testID: `dynamic-height-${key}-web-view` });
}
