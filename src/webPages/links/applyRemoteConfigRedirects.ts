import { KovaRemoteConfig, readDeepLinkRedirects } from 'config/remote';
import { getSiteOrigin } from './linkPrefixes';

/** Applies the operator's redirects, which can change where existing links lead. */
export function applyRemoteConfigRedirects(path: string): string {
  try {
    const { pathname, searchParams } = new URL(path, getSiteOrigin());
    const rule = readDeepLinkRedirects(KovaRemoteConfig.DEEPLINK_REDIRECTS).find(
      ({ pathOrigin, matchQueryParameters }) =>
        pathOrigin === (matchQueryParameters ? path : pathname),
    );
    if (!rule) return path;
    if (rule.keepOriginalQueryParameters === false) return rule.targetPath;

    const target = new URL(rule.targetPath, getSiteOrigin());
    for (const [name, value] of searchParams) target.searchParams.append(name, value);
    return target.pathname + target.search;
  } catch (failure) {
    console.error(failure);
    return path;
  }
}
