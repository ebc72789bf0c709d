import type { Query } from 'core/gateway/schema';
import { ProductsCollection } from './ProductsCollection';

/** For any query that asks for the products of the portfolio. */
export const selectProductsCollection = (response?: Pick<Query, 'me'> | null) =>
  new ProductsCollection(response?.me?.portfolio?.products);
