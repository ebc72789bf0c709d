import type { ContentCta } from 'core/content';
import type { EarlyLifeProduct } from './useCustomerNewProducts';

export type ProductTile = {
  ctaKey: string;
  text: string;
  url: string;
  /** Unchecked text from content, which might not be the name of a gradient. */
  gradientStyle?: string;
  analyticsElement?: string;
};

const categoryOf = ({ featuredCategory }: EarlyLifeProduct) => featuredCategory.toLowerCase();

/** Returns, for each product, the first button whose key contains the product's category. */
export const getProductCtasFromCms = (
  products: readonly EarlyLifeProduct[],
  ctas: readonly ContentCta[],
) => products.flatMap((product) => ctas.find(({ key }) => key.includes(categoryOf(product))) ?? []);

/**
 * Leaves out buttons without a label or a URL, and those whose key does not end with a product's
 * category.
 */
export const getCustomerProductTilesFromCtas = (
  ctas: readonly ContentCta[],
  products: readonly EarlyLifeProduct[],
) =>
  ctas.flatMap(({ key, text, url, description }): ProductTile[] => {
    const product = products.find((held) => categoryOf(held) === key.split('.').at(-1));
    if (!text || !url || !product) return [];
    const { analyticsElement } = product;
    return [{ ctaKey: key, text, url, gradientStyle: description, analyticsElement }];
  });
