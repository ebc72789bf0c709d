import type { OpenedLink } from 'platform/linkService/port';
import { getBareSiteOrigin } from './linkPrefixes';

/** Returns the address to which a link of the link service leads. */
export function getOpenedAddress(opened?: OpenedLink) {
  const path = opened?.params?.['+clicked_branch_link'] && opened.params.$deeplink_path;
  return path ? getBareSiteOrigin() + path : undefined;
}
