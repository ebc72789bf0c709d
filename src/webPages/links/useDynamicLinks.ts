import { useNavigation } from '@react-navigation/native';
import { toDestination } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { usePushUserToBrowser } from 'webPages/browser/usePushUserToBrowser';
import { type ContentKind, pickContentLink } from './deepLinkUrls';
import { KOVA_APP_LINK_PREFIX } from './linkPrefixes';

type Options = {
  modal?: boolean;
  /** Opens the content in the current hub's stack instead of above the tabs. */
  inTab?: boolean;
  /** Opens addresses in the browser if they are not links to content. */
  browserFallback?: boolean;
};

const isDeepLink = (url: string) => pickContentLink(url) !== undefined;

/**
 * Returns functions that open content from the current screen. Each returns whether it opened
 * anything.
 */
export function useDynamicLinks() {
  const navigation = useNavigation();
  const { pushUserToBrowser } = usePushUserToBrowser();

  function openDeepLink(url: string, { modal, inTab, browserFallback = false }: Options = {}) {
    const link = pickContentLink(url);
    if (!link) {
      if (browserFallback) pushUserToBrowser(url);
      return browserFallback;
    }

    const { id, regularScreen, rootScreen } = link;
    const params = { id, modal };
    if (modal) navigation.navigate(ScreenNames.MODAL_NAVIGATOR, { screen: regularScreen, params });
    else navigation.navigate(...toDestination(inTab ? regularScreen : rootScreen, params));
    return true;
  }

  const open = (kind: ContentKind) => (id: string, options?: Options) =>
    openDeepLink(`${KOVA_APP_LINK_PREFIX}${kind}?id=${id}`, options);

  return {
    openDeepLink,
    isDeepLink,
    openArticle: open('app/article'),
    openCampaign: open('app/campaign'),
    openJourney: open('app/journey'),
    openVIPReward: open('app/vip'),
    openPackage: open('app/package'),
    openHero: open('app/hero'),
    openDebug: open('app/debug'),
  };
}
