import type { SalesCatalogueArgs } from 'core/gateway/schema';
import type { Call } from '../services/gateway';
import { listBundles, listCatalogue } from '../shop/catalogue';

export const sales = {
  Query: {
    sales: () => ({}),
  },
  Sales: {
    bundles: (_: unknown, __: unknown, { persona }: Call) => listBundles(persona),
    catalogue: (_: unknown, { filter }: SalesCatalogueArgs, { persona }: Call) => ({
      products: listCatalogue(persona, filter),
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
