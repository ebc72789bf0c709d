import { KovaRemoteConfig } from 'config/remote';
import type { ScreenName } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { getDeepLinkPrefixes } from './linkPrefixes';

type Screens = {
  /** Opens in a hub's stack or among the modals. */
  regularScreen: ScreenName;
  /** Opens above the tabs. */
  rootScreen: ScreenName;
};

const screens = (regularScreen: ScreenName, rootScreen = regularScreen): Screens => ({
  regularScreen,
  rootScreen,
});

let vipFlag: boolean | undefined;

/**
 * Reads the setting only once, so that links and screens use the same value until the next start.
 */
export function usesVipDeepLinks() {
  vipFlag ??= KovaRemoteConfig.USE_VIP_VANTOR_DEEP_LINKS;
  return vipFlag;
}

/** Maps each kind of link to content to the screens that show that content. */
export const getDeepLinkUrls = () => ({
  'app/vip': usesVipDeepLinks()
    ? screens(ScreenNames.VIP_REWARD_SCREEN, ScreenNames.VIP_REWARD_DEEP_LINK)
    : screens(ScreenNames.DYNAMIC_VIPREWARD, ScreenNames.DYNAMIC_VIPREWARD_DEEPLINK),
  'app/debug': screens(ScreenNames.DYNAMIC_DEBUG_DEEPLINK),
  'app/article': screens(ScreenNames.DYNAMIC_ARTICLE, ScreenNames.DYNAMIC_ARTICLE_DEEPLINK),
  'app/journey': screens(ScreenNames.DYNAMIC_JOURNEY, ScreenNames.DYNAMIC_JOURNEY_DEEPLINK),
  'app/hero': screens(ScreenNames.DYNAMIC_HERO, ScreenNames.DYNAMIC_HERO_DEEPLINK),
  'app/campaign': screens(ScreenNames.DYNAMIC_CAMPAIGN, ScreenNames.DYNAMIC_CAMPAIGN_DEEPLINK),
  'app/package': screens(ScreenNames.DYNAMIC_PACKAGE_MODAL),
  'app/view': screens(ScreenNames.DYNAMIC_WEBVIEW),
});

export type ContentKind = keyof ReturnType<typeof getDeepLinkUrls>;

/** Finds a link to content anywhere in the text. Everything after "?id=" is the content's id. */
export function pickContentLink(url: string): (Screens & { id: string }) | undefined {
  const prefixes = getDeepLinkPrefixes();
  for (const [kind, shownBy] of Object.entries(getDeepLinkUrls())) {
    const start = prefixes.map((prefix) => `${prefix}${kind}?id=`).find((it) => url.includes(it));
    const id = start && url.slice(url.indexOf(start) + start.length);
    if (id) return { ...shownBy, id };
  }
  return undefined;
}
