import { createGatewayRequest } from 'core/gateway/createGatewayRequest';
import { CustomerPortfolioProductTypeEnum as ProductType } from 'core/gateway/schema';
import { createLogger } from 'core/logger/createLogger';
import {
  UserPortfolioProductsDocument,
  type UserPortfolioProductsQuery,
  type UserPortfolioProductsQueryVariables,
} from 'core/operations/portfolio/userPortfolioProducts.generated';
import { logFailedRequest } from 'core/salesSession/startJourney';
import { portfolioStages } from 'core/store/portfolioSlice';
import type { Caller } from './fetchOffers';
import { reportStages } from './reportStages';

type Options = Caller & {
  forceRefetch?: boolean;
  /** By default, `productType` is the type of the products in the store. */
  variables?: Partial<UserPortfolioProductsQueryVariables>;
  isAmpInPortfolioEnabled?: boolean;
};

const logger = createLogger();

/** What the store receives if the request fails. */
const getRejection = () => ({ canAddRemoveRestoreAddOns: false });

/**
 * Fetches the customer's TV products, unless the store has them. Screens use `useFetchTvProducts`,
 * which also completes partial responses.
 *
 * Agreed with the operator, but not used yet.
 */
export const fetchUserProducts = ({
  forceRefetch,
  variables,
  isAmpInPortfolioEnabled,
  ...caller
}: Options) =>
  reportStages(portfolioStages, getRejection, async (dispatch, getState) => {
    const { user, auth, portfolio } = getState();
    const { canAddRemoveRestoreAddOns } = user;
    const { data: stored } = portfolio.portfolio;
    if (!forceRefetch && stored?.me?.portfolio?.products?.length) {
      return { data: stored, canAddRemoveRestoreAddOns };
    }
    const ownType = stored?.me?.portfolio?.zelt ? ProductType.Zelt : ProductType.Tv;
    const productType = isAmpInPortfolioEnabled ? [ownType, ProductType.Amp] : ownType;
    const data = await createGatewayRequest<
      UserPortfolioProductsQuery,
      UserPortfolioProductsQueryVariables
    >({
      query: UserPortfolioProductsDocument,
      user,
      auth,
      dispatch,
      logger,
      errorCallback: logFailedRequest,
      throwOnError: true,
      ...caller,
    })({ productType, ...variables });
    return { data, canAddRemoveRestoreAddOns };
  });
