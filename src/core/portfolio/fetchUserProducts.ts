import { CustomerPortfolioProductTypeEnum as ProductType } from 'core/gateway/schema';
import {
  UserPortfolioProductsDocument,
  type UserPortfolioProductsQuery,
  type UserPortfolioProductsQueryVariables,
} from 'core/operations/portfolio/userPortfolioProducts.generated';
import { type FetchedPortfolio, portfolioThunks } from 'core/store/portfolioSlice';
import { createPortfolioThunk } from './createPortfolioThunk';

type Options = {
  forceRefetch?: boolean;
  /** If no product type is given, it is derived from the stored portfolio. */
  variables?: Partial<UserPortfolioProductsQueryVariables>;
  isAmpInPortfolioEnabled?: boolean;
};

/** Fetches the customer's TV products, unless they are already in the store. */
export const fetchUserProducts = createPortfolioThunk<FetchedPortfolio, Options>(
  portfolioThunks.portfolio,
  async ({ forceRefetch, variables, isAmpInPortfolioEnabled }, { getState, request }) => {
    const { portfolio, user } = getState();
    const { canAddRemoveRestoreAddOns } = user;
    const { data: stored, error } = portfolio.portfolio;
    const held = stored?.me?.portfolio;
    const isUpToDate = !forceRefetch && !error && !!held?.products?.length;
    if (isUpToDate) return { data: stored, canAddRemoveRestoreAddOns };

    const ownType = held?.zelt ? ProductType.Zelt : ProductType.Tv;
    const productType =
      variables?.productType ?? (isAmpInPortfolioEnabled ? [ownType, ProductType.Amp] : ownType);
    const response = await request<UserPortfolioProductsQuery>({
      query: UserPortfolioProductsDocument,
      variables: { ...variables, productType },
      last: stored,
    });
    return { ...response, canAddRemoveRestoreAddOns };
  },
  () => ({ canAddRemoveRestoreAddOns: false }),
);
