import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';
import { fillTemplate } from 'helpers/templates';
import { buildSettings } from 'platform/buildSettings';
import { type UrlOverride, urlEnvironmentLookups } from './urlOverrides';

type Values = Readonly<Record<string, unknown>>;

const isWebAddress = (url: string) => /^https?:\/\//i.test(url);

/**
 * True if the address opens another app, such as "tel:". Scripts and files must never be opened, so
 * they are treated as paths on the operator's site, which makes them harmless.
 */
const isForAnotherApp = (url: string) =>
  /^(?!(https?|javascript|data|file):)[a-z][a-z\d+.-]*:/i.test(url);

/**
 * Completes an address of the operator's site that editors have written without a scheme or "www.", or
 * with plain http, which phones block.
 */
function completeAddress(url: string) {
  const site = buildSettings.ORVO_CONTENT_BASE_URL ?? '';
  const host = site.replace(/^https:\/\/(www\.)?/, '');
  const place = url.replace(/^(http:\/\/)?(www\.)?/i, '');
  return `${place}/`.toLowerCase().startsWith(`${host}/`) ? site + place.slice(host.length) : url;
}

/** Sites of other companies, which have no test deployment. */
export const externalLinkUrls = {
  get seeStashpotRewards() {
    return buildSettings.STASHPOT_REWARDS_URL;
  },
  get visitOrvoCommunity() {
    return buildSettings.ORVO_COMMUNITY_URL;
  },
};

/**
 * Returns the full address of a page on the operator's web site, in the environment of this build.
 */
export function environmentUrl(url: string, values?: Values, skip?: boolean): string;
export function environmentUrl(
  url: string | undefined,
  values?: Values,
  skip?: boolean,
): string | undefined;
export function environmentUrl(written: string | undefined, values: Values = {}, skip = false) {
  if (written === undefined || skip || isForAnotherApp(written)) return written;
  if (Object.values(externalLinkUrls).includes(written)) return written;

  const url = completeAddress(written);
  const fill = (template: string) => fillTemplate(template, encode(values));
  return findTestAddress(url, fill) ?? (isWebAddress(url) ? fill(url) : onSite(fill(url)));
}

export const shouldProvideDevUrl = () =>
  buildSettings.ORVO_CONTENT_KOVA_V2_ENV !== 'prod' ||
  buildSettings.ORVO_CONTENT_ENV !== 'production';

export const findMatchingOriginForPath = (rows: readonly UrlOverride[], wanted: string) =>
  rows.find(({ path }) => (typeof path === 'string' ? path === wanted : path.test(wanted)));

function findTestAddress(url: string, fill: (template: string) => string) {
  const overrides = urlEnvironmentLookups[buildSettings.ORVO_CONTENT_ENV ?? ''];
  const wanted = isWebAddress(url) ? getSitePath(url) : url;
  const match = overrides && wanted && findMatchingOriginForPath(overrides, wanted);
  if (!match) return undefined;

  const origin = buildSettings[match.origin] ?? buildSettings.ORVO_CONTENT_BASE_URL;
  if (typeof match.path === 'string') return onSite(fill(match.path), origin);
  // Web views can pass in an address that has already been resolved.
  return url.startsWith(`${origin}/`) ? url : onSite(wanted, origin);
}

function getSitePath(address: string) {
  const url = getUrlOrUndefinedFromString(address);
  // In a campaign link, the query begins with "dcmp". The page does not depend on the query, so
  // ignore it.
  return url && (url.search.startsWith('?dcmp') ? url.pathname : url.pathname + url.search);
}

/** The slash prevents the path from becoming part of the host name. */
const onSite = (path: string, origin = buildSettings.ORVO_CONTENT_BASE_URL) =>
  `${origin}${path.startsWith('/') ? '' : '/'}${path}`;

const encode = (values: Values) =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, encodeURIComponent(String(value ?? ''))]),
  );
