import { useNavigation } from '@react-navigation/native';
import { ScreenNames } from 'helpers/screens';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { navigateTo } from 'webPages/links/screensInTabs';
import { isProductDescriptionPageEnabled, type ProductPageExperiment } from './productPages';
import { withSalesContext } from './withSalesContext';

/** The page to open. The catalogue screen receives all of these fields as params. */
type CataloguePage = {
  url: string;
  title: string;
  testID: string;
  /** The product's code. */
  reference?: string;
  owned?: boolean;
  pdpTitle?: string;
  pdpExperiments?: readonly ProductPageExperiment[];
  enableGsmSessionId?: boolean;
  enableOrvoAssistant?: boolean;
  showLoadingAnimation?: boolean;
};

const defaults = {
  enableGsmSessionId: true,
  enableOrvoAssistant: false,
  showLoadingAnimation: true,
};

/** Opens the TV catalogue, or a product's own page, in the TV tab. */
export function useVendraNavigation() {
  const { dispatch } = useNavigation();
  const { trackAepExperiments } = useAnalytics();

  function nav(page: CataloguePage) {
    const { url, reference, owned = false, pdpExperiments = [] } = page;
    trackAepExperiments(pdpExperiments.map(({ name, decision = '' }) => ({ name, decision })));

    const screen = isProductDescriptionPageEnabled(reference, owned, pdpExperiments)
      ? ScreenNames.TV_PRODUCT_DESCRIPTION_SCREEN
      : ScreenNames.WEB_VIEW_SCREEN;
    const params = { ...defaults, ...page, url: withSalesContext(url) };
    dispatch(navigateTo(ScreenNames.TV_NAVIGATOR, { screen, params, pop: false }));
  }

  return { nav };
}
