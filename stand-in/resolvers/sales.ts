import type {
  SalesBasketSummaryArgs,
  SalesCatalogueArgs,
  SalesMutationsUpdateBasketArgs,
} from 'core/gateway/schema';
import { addToBasket, listBasketItems, removeFromBasket } from '../shop/basket';
import { listBundles, listCatalogue } from '../shop/catalogue';
import { listRecommendations } from '../shop/recommendations';
import type { Call } from './call';

export const sales = {
  Query: {
    sales: () => ({}),
  },
  Sales: {
    bundles: (_: unknown, __: unknown, { persona }: Call) => listBundles(persona),
    basket: () => ({ status: 'OPEN' }),
    catalogue: (_: unknown, { filter }: SalesCatalogueArgs, { persona }: Call) => ({
      products: filter?.recommendations
        ? listRecommendations(persona, filter.recommendations.context ?? '')
        : listCatalogue(persona, filter),
    }),
  },
  SalesBasket: {
    summary: (_: unknown, { filter }: SalesBasketSummaryArgs, { persona }: Call) => ({
      items: listBasketItems(persona, filter),
    }),
  },
  SalesMutations: {
    updateBasket(_: unknown, asked: SalesMutationsUpdateBasketArgs, { persona }: Call) {
      const change = asked.basketAction === 'remove' ? removeFromBasket : addToBasket;
      const success = asked.modifications?.every(
        (product) => product && change(persona, product.reference, product.contractLength),
      );
      return { success: success ?? false };
    },
  },
  Mutation: {
    sales: (_: unknown, __: unknown, { persona, salesSessionId }: Call) => ({
      journeyManagement: {
        start: { sessionId: salesSessionId, intent: { locale: persona.locale } },
      },
    }),
  },
};
