import { KovaRemoteConfig } from 'config/remote';
import type { ScreenName } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { getDeepLinkPrefixes } from './linkPrefixes';

type Screens = {
  /** In a hub's stack, and in that of the modals. */
  regularScreen: ScreenName;
  /** Above the tabs. */
  rootScreen: ScreenName;
};

const screens = (regularScreen: ScreenName, rootScreen = regularScreen): Screens => ({
  regularScreen,
  rootScreen,
});

let vipFlag: boolean | undefined;

/** Read once, so that links and screens agree until the next start. */
export function usesVipDeepLinks() {
  vipFlag ??= KovaRemoteConfig.USE_VIP_VANTOR_DEEP_LINKS;
  return vipFlag;
}

/** The kinds of link that name a piece of content by its id, and the screens that show it. */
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

/** The link may stand anywhere in the text; the id is all that follows "?id=". */
export function pickContentLink(url: string): (Screens & { id: string }) | undefined {
  const prefixes = getDeepLinkPrefixes();
  for (const [kind, shownBy] of Object.entries(getDeepLinkUrls())) {
    const start = prefixes.map((prefix) => `${prefix}${kind}?id=`).find((it) => url.includes(it));
    const id = start && url.slice(url.indexOf(start) + start.length);
    if (id) return { ...shownBy, id };
  }
  return undefined;
}
