import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';
import { getOwn } from 'helpers/templates';
import { buildSettings } from 'platform/buildSettings';

export type NavigationRecord = {
  /** The key in `ScreenNames` of the navigator that contains the screen. */
  navigator?: string;
  /** The key in `ScreenNames` of the screen. */
  screen: string;
  data: Record<string, unknown>;
  op: string;
};

type Link = { op?: string; places: string[] };

/**
 * Parses a link to a screen of the app:
 *
 * vedezozaz+push://MOBILE_NAVIGATOR/SIM_SCREEN?id=serviceInstanceId
 * https://www.orvo.example/app/link+push/MOBILE_NAVIGATOR/SIM_SCREEN?id=serviceInstanceId
 *
 * The operation and the navigator are optional. If a parameter's value is the name of one of the
 * `values`, that value replaces it.
 */
export function parseNavigationUrl(
  text: string,
  values: Readonly<Record<string, unknown>> = {},
): NavigationRecord | undefined {
  const url = getUrlOrUndefinedFromString(text);
  const link = url && (readAppLink(url) ?? readSiteLink(url));
  if (!link) return undefined;

  const [first = '', second] = link.places.filter(Boolean);
  return {
    navigator: second && first !== '*' ? first : undefined,
    screen: second ?? first,
    data: Object.fromEntries(
      Array.from(url.searchParams, ([name, value]) => [name, getOwn(values, value) ?? value]),
    ),
    op: link.op || 'navigate',
  };
}

function readAppLink({ protocol, host, pathname }: URL): Link | undefined {
  const [, op] = /^vedezozaz\+?(.*):$/.exec(protocol) ?? [];
  return op === undefined ? undefined : { op, places: [host, ...pathname.split('/')] };
}

function readSiteLink({ protocol, host, pathname }: URL): Link | undefined {
  const [path, op, place = ''] = /^\/app\/link(?:\+([^/]*))?(?:\/(.*))?/.exec(pathname) ?? [];
  if (protocol !== 'https:' || !path || !isOnSite(host)) return undefined;
  return { op, places: place.split('/') };
}

function isOnSite(host: string) {
  const site = getUrlOrUndefinedFromString(buildSettings.ORVO_URL_ORIGIN ?? '')?.host;
  return host === site || `www.${host}` === site;
}
