import type {
  Customer,
  CustomerBillingAccountArgs,
  CustomerPortfolioProduct,
  CustomerPortfolioProductOfferTimelineArgs,
  CustomerPortfolioProductsArgs,
} from 'core/gateway/schema';
import type { GraphQLResolveInfo } from 'graphql';
import { lookForHub } from '../homeWifi/unboxing';
import type { Holding } from '../personas/products';
import type { Call } from './call';

const allows = <T>(wanted: readonly T[] | null | undefined, value: T) =>
  !wanted || wanted.includes(value);

/** Merges the mini boxes with the same status into one entry. */
const rollUpMiniBoxes = (products: Holding[]) =>
  products.filter(
    ({ reference, status }, index) =>
      reference !== 'ORVO_BRIO_MINI' ||
      products.findIndex((other) => other.reference === reference && other.status === status) ===
        index,
  );

export const customer = {
  Query: {
    me(_: unknown, __: unknown, { persona }: Call, { operation }: GraphQLResolveInfo) {
      if (persona.home && operation.name?.value === 'UserProductsStatus') lookForHub(persona.home);
      return persona.me;
    },
  },
  Customer: {
    profileID: (_: unknown, __: unknown, { persona }: Call) => persona.profileId,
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
      return behaviours?.includes('ROLLUP_MINIBOXES') ? rollUpMiniBoxes(found) : found;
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
