import { getStateFromPath } from '@react-navigation/native';
import { buildSettings } from 'platform/buildSettings';
import { linkService } from 'platform/linkService';
import { applyRemoteConfigRedirects } from './applyRemoteConfigRedirects';
import { decodeLeniently } from './decodeLeniently';
import type { DeeplinkConfiguration } from './deeplinkConfiguration';
import { filterAndRestructureDeeplink } from './filterAndRestructureDeeplink';

const BRANCH_LINK_PREFFIX = 'branch-link';

const rewrites = new Map([
  // What the prefix that ends in "extender" leaves of "extendersetup".
  ['setup', 'extendersetup'],
  ['app/mobile/stashpot', 'app/mobile/stashpot/fromDeeplink'],
]);

/** The screens that a link's path opens, if any. The path has no slash in front. */
export function parseLinkPath(incoming: string, configuration: DeeplinkConfiguration) {
  const path = applyRemoteConfigRedirects(incoming).replace(/^\//, '');
  if (path.includes(BRANCH_LINK_PREFFIX)) {
    handleBranchDeeplink(path);
    return undefined;
  }
  const target = rewrites.get(path) ?? filterAndRestructureDeeplink(path);
  return getStateFromPath(tidy(target), configuration);
}

/** The link service looks the link up, and tells its subscriber where it leads. */
function handleBranchDeeplink(path: string) {
  const { BRANCH_DEEPLINK_ENV, BRANCH_TEST_DOMAIN, BRANCH_LIVE_DOMAIN } = buildSettings;
  const domain = BRANCH_DEEPLINK_ENV === 'dev' ? BRANCH_TEST_DOMAIN : BRANCH_LIVE_DOMAIN;
  linkService.open(`${domain}${path}`);
}

/** With these the navigation kit lets one screen steer the navigators inside another. */
const steering = ['screen', 'params', 'state', 'initial', 'pop', 'merge', 'path'];

const isForTheScreen = (name: string) =>
  !!name && !steering.includes(name) && !(name in Object.prototype);

/**
 * One text for each name, where the kit would hand the screen a list or null. It is written anew,
 * or the kit's own parser might find a name in it that was never checked ("??screen=…").
 */
function keepForTheScreen(query: string) {
  const kept = new URLSearchParams();
  for (const [name, value] of new URLSearchParams(query)) {
    if (isForTheScreen(name) && !kept.has(name)) kept.set(name, value);
  }
  return kept.toString();
}

/**
 * The navigation kit shows the path in the browser's address bar, takes a fragment for part of
 * the last parameter, and matches nothing that holds a lone "%".
 */
function tidy(link: string) {
  const [, path = '', query = ''] = /^\/*([^?#]*)\??([^#]*)/.exec(link) ?? [];
  const segments = path.split('/').map((segment) => encodeURIComponent(decodeLeniently(segment)));
  const parameters = keepForTheScreen(query);
  return `/${segments.join('/')}${parameters && `?${parameters}`}`;
}
