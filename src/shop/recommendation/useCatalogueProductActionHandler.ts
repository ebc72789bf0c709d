import { useNavigation } from '@react-navigation/native';
import { type CatalogueProductAction, CatalogueProductActionDirective } from 'core/gateway/schema';
import { ScreenNames } from 'helpers/screens';
import { usePushUserToBrowser } from 'webPages/browser/usePushUserToBrowser';
import { useDynamicLinks } from 'webPages/links/useDynamicLinks';

type Press = {
  /** A URL, or the id of an article or journey. */
  actionPathUrl: string;
  action: Pick<CatalogueProductAction, 'directive'>;
  /** Title of a web page that opens in the app, also used for tracking. */
  heading: string;
  testID: string;
  redirectAction?: (path: string) => void;
};

/** Opens a catalogue action in the way that its directive names. */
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
