import { useFocusEffect } from '@react-navigation/native';
import { productSettings as texts } from 'config/copy/account';
import { KovaRemoteConfig } from 'config/remote';
import { CmsModal } from 'content/frames';
import { SalesChannel } from 'core/gateway/schema';
import { useAppSelector } from 'core/store';
import { selectUser } from 'core/store/userSlice';
import { ModalWithHeader, Spacer } from 'design/frames';
import { Section } from 'design/press';
import { ErrorLayout, OfflineWarning } from 'design/status';
import { elements, screens, sections } from 'helpers/analyticsKeys';
import { useIsConnected } from 'platform/network/useIsConnected';
import { useCallback, useEffectEvent } from 'react';
import { ProductRecommendation } from 'shop/recommendation/ProductRecommendation';
import { RECOMMENDATION_CONTEXT } from 'shop/recommendation/recommendationContexts';
import { useProductRecommendation } from 'shop/recommendation/useProductRecommendation';
import { format, type TileList } from 'telemetry/analytics/tiles';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { DealCard } from './DealCard';
import { SettingsSections } from './SettingsSections';
import { useCustomerWithProducts } from './useCustomerWithProducts';
import { useRecontractingDeal } from './useRecontractingDeal';

type Props = { route: { params?: { previousRoute?: string } } };

const header = { title: texts.titles.title, isFirstScreen: true };

/** Lists the settings of the customer's products. Below them are a recommendation and an offer. */
export function ProductSettings({ route }: Props) {
  const { isConnected } = useIsConnected();
  const { isUKCustomer } = useAppSelector(selectUser);
  const { customer, loadState } = useCustomerWithProducts();
  const hasNoProducts = customer?.portfolio.hasNoProducts;
  const recommends = isUKCustomer || KovaRemoteConfig.SHOW_PRODUCT_SETTING_RECOMMENDATION_ROI;
  const recommendation = useProductRecommendation(recommends);
  const { deal, isOn: isDealOn, analyticsElement } = useRecontractingDeal();

  const isRecommendationLoading =
    !hasNoProducts && recommendation.shouldWaitForRecommendationTileToLoad;
  useTrackVisits(Boolean(customer) && !isRecommendationLoading, [
    ...recommendation.recommendationTileData,
    ...format.each(sections.productSettingsOfferTile, isDealOn ? [{ analyticsElement }] : []),
  ]);

  if (!isConnected || hasNoProducts) {
    const { title, body } = texts.noProducts;
    return (
      <ModalWithHeader {...header} disableScroll>
        {isConnected ? (
          <ErrorLayout iconState="default" title={title} bodyText={body} hideLogout />
        ) : (
          <OfflineWarning />
        )}
      </ModalWithHeader>
    );
  }

  return (
    <CmsModal cmsKey="zuviz3.productSettings" {...header} {...loadState}>
      {({ getPods }) => (
        <>
          {customer && (
            <SettingsSections
              customer={customer}
              pods={getPods()}
              previousRoute={route.params?.previousRoute}
            />
          )}
          {recommends && (
            <Section name={sections.nbaProductSettings}>
              <ProductRecommendation
                analyticsSection={sections.nbaProductSettings}
                optionalLinkAnalyticsElement={elements.nbaProductDetailsOptionalLink}
                channel={SalesChannel.Orvoapp}
                context={RECOMMENDATION_CONTEXT.PRODUCT_SETTINGS}
                onLoad={recommendation.onRecommendationTileLoad}
                testID="product-card-recommendation-tile"
              />
            </Section>
          )}
          {isDealOn && deal && <DealCard deal={deal} analyticsElement={analyticsElement} />}
          <Spacer spacing="l" />
        </>
      )}
    </CmsModal>
  );
}

/** Tracks each visit once the offers on the screen have loaded. */
function useTrackVisits(isReady: boolean, tiles: TileList) {
  const { trackScreen } = useAnalytics();
  const report = useEffectEvent(() => trackScreen(screens.productSettings, undefined, tiles));
  useFocusEffect(
    useCallback(() => {
      if (isReady) report();
    }, [isReady]),
  );
}
