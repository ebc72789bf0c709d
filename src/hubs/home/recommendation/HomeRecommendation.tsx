import { SalesChannel } from 'core/gateway/schema';
import { StylableSection } from 'design/press';
import { elements, sections } from 'helpers/analyticsKeys';
import { ProductRecommendation } from 'shop/recommendation/ProductRecommendation';
import { RECOMMENDATION_CONTEXT } from 'shop/recommendation/recommendationContexts';
import type { TileList } from 'telemetry/analytics/tiles';

export const HomeRecommendation = ({ onLoad }: { onLoad: (tiles: TileList) => void }) => (
  <StylableSection isAnimated name={sections.nbaHome}>
    <ProductRecommendation
      analyticsSection={sections.nbaHome}
      channel={SalesChannel.Orvoapp}
      context={RECOMMENDATION_CONTEXT.HOME_DEALS}
      onLoad={onLoad}
      optionalLinkAnalyticsElement={elements.nbaHomeOptionalLink}
      testID="homescreen-recommendation-tile"
    />
  </StylableSection>
);
