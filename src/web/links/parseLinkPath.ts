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

function isForTheScreen(parameter: string) {
  const name = decodeLeniently(parameter.split('=')[0] ?? '');
  return !!name && !steering.includes(name) && !(name in Object.prototype);
}

/**
 * The navigation kit shows the path in the browser's address bar, takes a fragment for part of
 * the last parameter, and matches nothing that holds a lone "%".
 */
function tidy(link: string) {
  const [, path = '', query = ''] = /^\/*([^?#]*)\??([^#]*)/.exec(link) ?? [];
  const segments = path.split('/').map((segment) => encodeURIComponent(decodeLeniently(segment)));
  const parameters = query.split('&').filter(isForTheScreen).join('&');
  return `/${segments.join('/')}${parameters && `?${parameters}`}`;
}
