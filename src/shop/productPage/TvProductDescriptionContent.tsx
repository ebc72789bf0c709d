import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useNavigation } from '@react-navigation/native';
import { tvProductDescriptionScreen } from 'config/copy/tv';
import { PageVariantLiteContext } from 'content/page/PageVariantLite';
import { useAppSelector } from 'core/store';
import { ScreenWithHeader } from 'design/frames';
import { StylableSection } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { ProductSettingsTile } from 'design/tiles/ProductSettingsTile';
import { useContext } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTrackedScreen } from 'telemetry/analytics/useTrackedScreen';
import { ExperimentNames } from 'telemetry/experiments/ExperimentNames';
import { useExperiment } from 'telemetry/experiments/useExperiment';
import { BasketBannerWrapper } from '../basket/BasketBanner';
import {
  productsWithChannelListAvailable,
  productsWithCrossSellsAvailable,
} from '../catalogue/productKeys';
import { getOwnedProduct } from '../options/catalogueOptions';
import { ProductOptionsWrapper } from '../options/ProductOptionsWrapper';
import { useProductOptionCmsData } from '../options/texts/useProductOptionCmsData';
import { useProductCatalogue } from '../options/useProductCatalogue';
import type { PortfolioItem } from '../portfolio/transformPortfolio';
import { CrossSellCarouselController } from './crossSell/CrossSellCarousel';
import {
  DescriptionListController,
  DescriptionListDisclaimer,
  HeadingSectionController,
  Hero,
  RailCarouselController,
} from './sections/controllers';
import { getPageAnalyticsKey, usePdpLogic, usePdpRoute } from './usePdpLogic';

export function TvProductDescriptionContent({
  ownedPortfolioProduct,
}: {
  ownedPortfolioProduct?: PortfolioItem;
}) {
  const styles = useThemedStyles(createStyles);
  const navigation = useNavigation();
  const { reference, products, screenTitle } = usePdpRoute();
  const { productKey, openChannelList } = usePdpLogic(reference, ownedPortfolioProduct?.groups);
  const isAboveTabs = useContext(BottomTabBarHeightContext) === undefined;

  // Called in this component and not inside the frame, so that the page, the catalogue and the
  // terms load in parallel.
  const page = useContext(PageVariantLiteContext);
  const catalogue = useProductCatalogue(reference, products, !!ownedPortfolioProduct);
  const texts = useProductOptionCmsData(reference);

  const isPageShown = !page.isLoading && !page.isError;
  const analyticsKey = isPageShown ? getPageAnalyticsKey(reference, catalogue.listed) : '';
  useTrackedScreen(analyticsKey);

  const crossSell = useExperiment(ExperimentNames.TV_ENABLE_CROSSSELL_CAROUSEL_ON_PDP);
  const isPlatformKnown = useAppSelector(({ portfolio }) => !!portfolio.portfolio.data);
  const showsCrossSell =
    crossSell?.isDecisionOn &&
    isPlatformKnown &&
    !!getOwnedProduct(catalogue.options) &&
    productsWithCrossSellsAvailable.includes(productKey);

  return (
    <SafeAreaView edges={isAboveTabs ? ['bottom'] : []} style={styles.screen}>
      <ScreenWithHeader
        title={screenTitle}
        goBack
        onGoBack={navigation.goBack}
        fullPage
        spacing="none"
        isLoading={page.isLoading}
        isError={page.isError}
        error={page.error}
        retry={page.refetch}
        profilerId="tv-product-description"
        testID="tv-product-description"
        footer={
          catalogue.isBasketUpdated && (
            <BasketBannerWrapper containsFreeTrial={catalogue.containsFreeTrial} />
          )
        }
      >
        <Hero />
        {analyticsKey !== '' && (
          <StylableSection name={analyticsKey} showGutter>
            <HeadingSectionController />
            <DescriptionListController />
            {productsWithChannelListAvailable.includes(productKey) && (
              <ProductSettingsTile
                title={tvProductDescriptionScreen.channelsTileTitle}
                showFallbackImage={false}
                paddingHorizontal="m"
                paddingVertical="m"
                onPress={openChannelList}
                testID="see-channels"
              />
            )}
            {showsCrossSell && <CrossSellCarouselController />}
          </StylableSection>
        )}
        <ProductOptionsWrapper
          reference={reference}
          catalogue={catalogue}
          texts={texts}
          portfolioProduct={ownedPortfolioProduct}
        />
        <DescriptionListDisclaimer />
        <RailCarouselController />
      </ScreenWithHeader>
    </SafeAreaView>
  );
}

const createStyles = themed(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.mainBackground },
}));
