import type { SalesCatalogueArgs } from 'core/gateway/schema';
import type { Call } from '../services/gateway';
import { listBundles, listCatalogue } from '../shop/catalogue';
import { listRecommendations } from '../shop/recommendations';

export const sales = {
  Query: {
    sales: () => ({}),
  },
  Sales: {
    bundles: (_: unknown, __: unknown, { persona }: Call) => listBundles(persona),
    catalogue: (_: unknown, { filter }: SalesCatalogueArgs, { persona }: Call) => ({
      products: filter?.recommendations
        ? listRecommendations(persona, filter.recommendations.context ?? '')
        : listCatalogue(persona, filter),
    }),
  },
  Mutation: {
    sales: (_: unknown, __: unknown, { persona, salesSessionId }: Call) => ({
      journeyManagement: {
        start: { sessionId: salesSessionId, intent: { locale: persona.locale } },
      },
    }),
  },
};
