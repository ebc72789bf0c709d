import type { OpenedLink } from 'platform/linkService/port';
import { getBareSiteOrigin } from './linkPrefixes';

/** Returns the address to which a link of the link service leads. */
export function getOpenedAddress({ params }: OpenedLink) {
  const path = params?.['+clicked_branch_link'] && params.$deeplink_path;
  return path ? getBareSiteOrigin() + path : undefined;
}
