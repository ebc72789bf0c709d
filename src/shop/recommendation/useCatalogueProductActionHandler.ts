import { useNavigation } from '@react-navigation/native';
import { type CatalogueProductAction, CatalogueProductActionDirective } from 'core/gateway/schema';
import { ScreenNames } from 'helpers/screens';
import { usePushUserToBrowser } from 'web/browser/usePushUserToBrowser';
import { useDynamicLinks } from 'web/links/useDynamicLinks';

type Press = {
  /** An address or, for content, its id. */
  actionPathUrl: string;
  action: Pick<CatalogueProductAction, 'directive'>;
  /** Title and tracked name of a page that opens in the app. */
  heading: string;
  testID: string;
  redirectAction?: (path: string) => void;
};

/** Opens an action of the catalogue as its directive says. */
export function useCatalogueProductActionHandler() {
  const { navigate } = useNavigation();
  const { openJourney } = useDynamicLinks();
  const { pushUserToBrowser } = usePushUserToBrowser();

  function onCTAPress({ actionPathUrl: url, action, heading, testID, redirectAction }: Press) {
    if (!url) return;
    switch (action.directive) {
      case CatalogueProductActionDirective.OpenInBrowser:
        return pushUserToBrowser(url);
      case CatalogueProductActionDirective.OpenInApp:
        return navigate(ScreenNames.WEB_VIEW_MODAL, { title: heading, url, testID });
      case CatalogueProductActionDirective.OpenAsArticle:
      case CatalogueProductActionDirective.OpenAsJourney:
        return void openJourney(url, { modal: true });
      case CatalogueProductActionDirective.OpenToRedirect:
        return redirectAction?.(url);
    }
  }

  return { onCTAPress };
}
