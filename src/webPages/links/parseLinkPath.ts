import { getStateFromPath } from '@react-navigation/native';
import { buildSettings } from 'platform/buildSettings';
import { linkService } from 'platform/linkService';
import { applyRemoteConfigRedirects } from './applyRemoteConfigRedirects';
import { decodeLeniently } from './decodeLeniently';
import type { DeeplinkConfiguration } from './deeplinkConfiguration';
import { filterAndRestructureDeeplink } from './filterAndRestructureDeeplink';

const BRANCH_LINK_PREFFIX = 'branch-link';

const rewrites = new Map([
  // One link prefix ends in "extender". Removing it from "extendersetup" leaves "setup".
  ['setup', 'extendersetup'],
  ['app/mobile/stashpot', 'app/mobile/stashpot/fromDeeplink'],
]);

function rewrite(path: string) {
  // Links in emails have a query, such as "?dcmp=mail".
  const place = path.replace(/\/?([?#].*)?$/, '');
  const target = rewrites.get(place);
  return target ? target + path.slice(place.length) : filterAndRestructureDeeplink(path);
}

/**
 * Returns the navigation state for a link's path, or undefined if it opens nothing. The path has no
 * leading slash.
 */
export function parseLinkPath(incoming: string, configuration: DeeplinkConfiguration) {
  const path = applyRemoteConfigRedirects(incoming).replace(/^\//, '');
  if (path.includes(BRANCH_LINK_PREFFIX)) {
    handleBranchDeeplink(path);
    return undefined;
  }
  return getStateFromPath(cleanUp(rewrite(path)), configuration);
}

/**
 * Passes the link to the link service, which looks up the link's target and reports it to
 * `useBranchInitialisation`.
 */
function handleBranchDeeplink(path: string) {
  const { BRANCH_DEEPLINK_ENV, BRANCH_TEST_DOMAIN, BRANCH_LIVE_DOMAIN } = buildSettings;
  const domain = BRANCH_DEEPLINK_ENV === 'dev' ? BRANCH_TEST_DOMAIN : BRANCH_LIVE_DOMAIN;
  linkService.open(`${domain}${path}`);
}

/**
 * Parameters with which a link could control the navigators inside a screen. They are removed from
 * links.
 */
const navigatorParams = ['screen', 'params', 'state', 'initial', 'pop', 'merge', 'path'];

const isScreenParam = (name: string) =>
  !!name && !navigatorParams.includes(name) && !(name in Object.prototype);

/**
 * Keeps one value for each parameter, where the navigation library would pass a list or null.
 * Rebuilds the query, because the library could find an unchecked parameter in the original
 * ("??screen=…").
 */
function keepScreenParams(query: string) {
  const kept = new URLSearchParams();
  for (const [name, value] of new URLSearchParams(query)) {
    if (isScreenParam(name) && !kept.has(name)) kept.set(name, value);
  }
  return kept.toString();
}

/**
 * Cleans up a link for the navigation library. The library shows the path in the browser's address
 * bar, treats a fragment as part of the last parameter, and cannot match a lone "%".
 */
function cleanUp(link: string) {
  const [, path = '', query = ''] = /^\/*([^?#]*)\??([^#]*)/.exec(link) ?? [];
  const segments = path.split('/').map((segment) => encodeURIComponent(decodeLeniently(segment)));
  const parameters = keepScreenParams(query);
  return `/${segments.join('/')}${parameters && `?${parameters}`}`;
}
