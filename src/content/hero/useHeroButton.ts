import { useNavigation } from '@react-navigation/native';
import { home } from 'config/copy/home';
import { KovaEnvironmentVariables } from 'config/settings';
import { KOVAV2LinkOverrides } from 'config/urls';
import { ScreenNames } from 'helpers/screens';
import { ValidAppActions } from 'webPages/actions/urlAction';
import { useKOVAURLHandler } from 'webPages/actions/useKOVAURLHandler';
import { useDynamicLinks } from 'webPages/links/useDynamicLinks';
import type { ContentHeader } from './contentHeader';
import { formatIrctParam } from './formatIrctParam';

export type HeroButtonOptions = {
  /** The name of the current screen. It is part of links, test ids and analytics. */
  screen: string;
  /** The content key of the hero. */
  heroCustomerId?: string;
  /** True if the customer has a Lumira set that is not active yet. */
  isPreactiveLumira?: boolean;
};

/** Returns the props of the hero's button, or undefined if the content has no link. */
export function useHeroButton(header: ContentHeader | undefined, options: HeroButtonOptions) {
  const { screen, heroCustomerId, isPreactiveLumira } = options;
  const { navigate } = useNavigation();
  const follow = useKOVAURLHandler();
  const { openArticle } = useDynamicLinks();

  const { url_internal, url_external, article } =
    header?.content_header_button_action?.[0]?.action?.open?.[0] ?? {};
  const link = url_internal?.link?.[0];
  const internalUrl = formatIrctParam(link?.default_url, screen) ?? url_internal?.url;
  const externalUrl = formatIrctParam(url_external?.url, screen);
  const articleId = article?.article?.[0]?.orvo_article_id;
  if (!internalUrl && !externalUrl && !articleId) return;

  const id = `${screen}-hero-button`;

  function onPress() {
    if (isPreactiveLumira) {
      navigate(ScreenNames.MODAL_NAVIGATOR, {
        screen: ScreenNames.GET_TO_KNOW_LUMIRA_MODAL,
        params: { activeLumiraCustomer: false },
      });
    } else if (internalUrl) {
      const environment = KovaEnvironmentVariables.getValue('ORVO_CONTENT_KOVA_V2_ENV');
      follow({
        id,
        type: ValidAppActions.OPEN_IN_APP,
        url: KOVAV2LinkOverrides(environment, internalUrl, link?.overrides),
        isCustomerActionWebView: false,
        testID: `${screen}-hero-${heroCustomerId}`,
      });
    } else if (externalUrl) {
      const exitDialog = url_external?.exit_dialog;
      follow({ id, type: ValidAppActions.OPEN_IN_BROWSER, url: externalUrl, exitDialog });
    } else if (articleId) {
      openArticle(articleId, { modal: true });
    }
  }

  const defaultText = isPreactiveLumira ? home.hero.preactiveButton : home.hero.button;
  return {
    text: url_internal?.button_text?.[0]?.text || defaultText,
    type: isPreactiveLumira ? 'secondary' : 'primary',
    testID: id,
    onPress,
  } as const;
}
