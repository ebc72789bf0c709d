import type {
  Customer,
  CustomerBillingAccountArgs,
  CustomerPortfolioProduct,
  CustomerPortfolioProductOfferTimelineArgs,
  CustomerPortfolioProductsArgs,
} from 'core/gateway/schema';
import type { Holding } from '../personas/products';
import type { Call } from '../services/gateway';

const allows = <T>(wanted: readonly T[] | null | undefined, value: T) =>
  !wanted || wanted.includes(value);

/** A home has one entry for all the mini boxes that are in the same state. */
const isRepeatedMiniBox = (product: Holding, index: number, all: Holding[]) =>
  product.reference === 'ORVO_BRIO_MINI' &&
  all.findIndex((other) => other.suid === product.suid && other.status === product.status) < index;

export const customer = {
  Query: {
    me: (_: unknown, __: unknown, { persona }: Call) => persona.me,
  },
  Customer: {
    billingAccount: ({ billingAccount }: Customer, { type }: CustomerBillingAccountArgs) =>
      billingAccount?.filter((account) => !type || account.type === type),
  },
  CustomerPortfolio: {
    products(
      { products }: { products: Holding[] },
      { filter, behaviours }: CustomerPortfolioProductsArgs,
    ) {
      const found = products.filter(
        (product) =>
          allows(filter?.productType, product.productType) &&
          allows(filter?.featuredCategory, product.featuredCategory) &&
          allows(filter?.status, product.status) &&
          (!filter?.isEarlyLife || product.isEarlyLife),
      );
      return behaviours?.includes('ROLLUP_MINIBOXES')
        ? found.filter((...entry) => !isRepeatedMiniBox(...entry))
        : found;
    },
  },
  CustomerPortfolioProduct: {
    offerTimeline(
      { offerTimeline }: CustomerPortfolioProduct,
      { filter }: CustomerPortfolioProductOfferTimelineArgs,
    ) {
      const now = new Date().toISOString();
      return offerTimeline?.filter(({ endDate }) =>
        endDate ? !filter?.excludeExpired || endDate > now : !filter?.excludePerpetual,
      );
    },
  },
};
