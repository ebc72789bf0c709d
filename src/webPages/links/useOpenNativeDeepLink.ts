import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useStateForPath,
} from '@react-navigation/native';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useLocationName } from 'core/dataLayer/useLocationName';
import { EventError } from 'helpers/events';
import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';
import { buildSettings } from 'platform/buildSettings';
import { incomingAddresses } from 'platform/incomingAddresses';
import { use, useCallback } from 'react';
import { Platform } from 'react-native';
import { getDeeplinkConfiguration } from './deeplinkConfiguration';
import { getAddress } from './getAddress';
import { checkForNativeDeeplinkPath } from './linkChecks';
import { KOVA_APP_LINK_PREFIX } from './linkPrefixes';

function getDeepLinkComponents(text: string) {
  const url = getUrlOrUndefinedFromString(text);
  if (!url) return undefined;

  const { pathname, searchParams } = url;
  const query = searchParams.toString();
  const queryParams = query && `?${query}`;
  // Only Android passes https links back to the app, and only if it could verify their host. In all
  // other cases, use the app's own link prefix.
  const comesBack = Platform.OS === 'android' && buildSettings.DEEPLINK_ENV !== 'dev';
  const deepLinkUrl = comesBack ? text : KOVA_APP_LINK_PREFIX + pathname.slice(1) + queryParams;
  return { pathname, queryParams, deepLinkUrl };
}

/** Closes the page and the other screens above the hub, or above the account's menu. */
function returnToHub(page: NavigationProp<ParamListBase>) {
  const { index, key } = page.getState();
  if (index > 0) page.dispatch({ ...StackActions.popToTop(), target: key });
}

/** Lets web pages open screens of the app. */
export function useOpenNativeDeepLink() {
  const navigation = use(NavigationContext);
  const place = useStateForPath();
  const { emitEvent } = useDataLayer();
  const location = useLocationName('web-view');

  /** Returns whether the address belongs to the app. The host does not matter. */
  const tryOpenNativeDeepLink = useCallback(
    (url: string) => {
      const link = getDeepLinkComponents(url);
      if (!link) emitEvent(EventError.MALFORMED_URL_ERROR, location);
      if (!link || !checkForNativeDeeplinkPath(link.pathname)) return false;

      incomingAddresses.send(link.deepLinkUrl).catch(console.warn);
      // A link to the address that is already open changes nothing, so the page would stay open.
      const ownPath = place && getAddress(place, getDeeplinkConfiguration().screens);
      if (navigation && link.pathname.replace(/\/$/, '') === ownPath) returnToHub(navigation);
      return true;
    },
    [emitEvent, location, navigation, place],
  );

  return { tryOpenNativeDeepLink };
}
