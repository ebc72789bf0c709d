import type { Query } from 'core/gateway/schema';
import { ProductsCollection } from './ProductsCollection';

/** Works with the response to any query that contains the products of the portfolio. */
export const selectProductsCollection = (response?: Pick<Query, 'me'> | null) =>
  new ProductsCollection(response?.me?.portfolio?.products);
