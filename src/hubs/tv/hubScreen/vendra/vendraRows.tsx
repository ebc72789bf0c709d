import { SalesChannel } from 'core/gateway/schema';
import type { Row } from 'design/lists/Rows';
import { elements, sections } from 'helpers/analyticsKeys';
import type { RefObject } from 'react';
import type { View } from 'react-native';
import { ProductRecommendation } from 'shop/recommendation/ProductRecommendation';
import { RECOMMENDATION_CONTEXT } from 'shop/recommendation/recommendationContexts';
import { StandardLinks } from '../../links/StandardLinks';
import { CatalogueOffers } from '../../offers/CatalogueOffers';
import { ClickablePortfolio } from '../../portfolio/ClickablePortfolio';
import { DismissibleProgressCard } from '../../taskList/DismissibleProgressCard';
import type { VendraSources } from './useVendraSources';

type Sources = VendraSources & { productsRef: RefObject<View | null> };

/** Returns everything below the hero, from top to bottom. */
export const getVendraRows = ({ isZeltCustomer, taskList, ...hub }: Sources): Row[] => [
  {
    key: 'task-list',
    when: taskList.isVisible,
    section: { name: taskList.sectionName },
    element: (
      <DismissibleProgressCard
        pageVariant={taskList.taskListId}
        current={taskList.current}
        maximum={taskList.maximum}
      />
    ),
  },
  {
    key: 'products',
    when: true,
    element: <ClickablePortfolio ref={hub.productsRef} portfolioData={hub.portfolio} />,
  },
  {
    key: 'recommendation',
    startsBelowFold: true,
    when: hub.mayRecommend,
    section: {
      name: sections.nbaVendra,
      isAnimated: true,
      showGutter: false,
      marginTopSize: 'none',
    },
    element: (
      <ProductRecommendation
        analyticsSection={sections.nbaVendra}
        optionalLinkAnalyticsElement={elements.nbaVendraOptionalLink}
        channel={SalesChannel.Orvoapp}
        context={RECOMMENDATION_CONTEXT.TV_DEALS}
        onLoad={hub.recommendation.onRecommendationTileLoad}
        testID="tv-vendra-recommendation-tile"
      />
    ),
  },
  {
    key: 'offers',
    when: hub.showsOffers,
    element: (
      <CatalogueOffers
        ref={hub.offersSection.targetComponent}
        offers={hub.offers}
        isZeltCustomer={isZeltCustomer}
        isZeltEntryPack={hub.isZeltEntryPack}
      />
    ),
  },
  {
    key: 'links',
    when: true,
    element: <StandardLinks isZeltCustomer={isZeltCustomer} />,
  },
];
