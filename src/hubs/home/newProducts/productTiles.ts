import type { ContentCta } from 'core/content';
import type { EarlyLifeProduct } from '../screen/useCustomerNewProducts';

export type ProductTile = {
  ctaKey: string;
  text: string;
  url: string;
  /** Whatever the editor wrote, which may name no gradient. */
  gradientStyle?: string;
  analyticsElement?: string;
};

const categoryOf = ({ featuredCategory }: EarlyLifeProduct) => featuredCategory.toLowerCase();

/** For each product, the first call to action whose key mentions its category. */
export const getProductCtasFromCms = (
  products: readonly EarlyLifeProduct[],
  ctas: readonly ContentCta[],
) => products.flatMap((product) => ctas.find(({ key }) => key.includes(categoryOf(product))) ?? []);

/** A tile needs words, a link, and a key that ends in a product's category. */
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
