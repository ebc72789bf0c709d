import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useLocationName } from 'core/dataLayer/useLocationName';
import type {
  CatalogueContextEnum,
  CatalogueProductAction,
  SalesChannel,
} from 'core/gateway/schema';
import { isFromEarlierRun } from 'core/loading/isFromEarlierRun';
import {
  type CatalogueProductQuery,
  useCatalogueProductQuery,
} from 'core/operations/catalogueProduct.generated';
import { EventAction } from 'helpers/events';
import { formatStringForAdobeAnalytics } from 'helpers/formatStringForAdobeAnalytics';
import type { RecommendationContext } from './recommendationContexts';
import { updateIrctParamInUrl } from './updateIrctParamInUrl';
import { useCatalogueProductActionHandler } from './useCatalogueProductActionHandler';

export type Placement = {
  channel: SalesChannel;
  context: RecommendationContext;
  analyticsSection: string;
};

const select = (response?: CatalogueProductQuery) =>
  response?.sales?.catalogue?.products?.[0] ?? null;

/** Returns the card content of the recommended product, or null if a required field is missing. */
export function useCatalogueProduct({
  analyticsSection,
  ...variables
}: Placement & { recommendationContext: CatalogueContextEnum }) {
  const query = useCatalogueProductQuery(variables, { select });
  const { data: product, isError } = query;
  // Hubs show other offers instead of an empty card, and decide only once. So an empty response from an
  // earlier run does not count until it has been refetched.
  const isLoading = !product && query.isFetching && isFromEarlierRun(query);
  const { onCTAPress } = useCatalogueProductActionHandler();
  const { emitEvent } = useDataLayer();
  const location = useLocationName('hook.trackedCatalogueProduct');

  const { recommendationId: recId, decisionId = null, content } = product ?? {};
  const { heading, action, additionalInfo, pricing = null } = content ?? {};
  if (!recId || !content || !heading || !action?.label || !action.path) {
    return { data: null, isError, isLoading };
  }

  const createPressHandler =
    (target: CatalogueProductAction | null | undefined, testID: string) => () => {
      if (!target?.path || !target.label || !target.directive) return;
      emitEvent(EventAction.CLICK, location, { context: variables.context, testID, recId });
      onCTAPress({ actionPathUrl: target.path, action: target, heading, testID });
    };
  const mainAction = { ...action, path: updateIrctParamInUrl(action.path, analyticsSection) };

  const data = {
    imageUrl: content.image?.url ?? '',
    headerTitle: heading,
    headerImgUrl: content.logo?.url ?? '',
    headerLink: {
      text: additionalInfo?.label ?? '',
      path: additionalInfo?.path ?? '',
      onPress: createPressHandler(
        additionalInfo,
        'product-card-recommendation-optional-link-web-view',
      ),
    },
    details: content.description ?? '',
    button: {
      text: action.label,
      onPress: createPressHandler(mainAction, 'product-card-recommendation-web-view'),
    },
    legalInfo: content.disclaimer ?? '',
    highlightTitle: content.highlight?.label ?? '',
    analyticsElement: formatStringForAdobeAnalytics(`${decisionId}-${recId}-pricing:${!!pricing}`),
    analyticsPosition: 1,
    pricing,
  };
  return { data, isError, isLoading };
}
