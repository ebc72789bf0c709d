import type { ContentPod } from 'core/content';
import { fillTemplate } from 'helpers/templates';
import { getPicture } from '../shared/readContent';
import type { SmartHomeProduct } from '../shared/smartHomeSelector';

/**
 * Returns every kind of device in the content. The key of a section is the reference of the
 * product.
 */
export const transformSmartHomeProducts = (pod?: ContentPod) => ({
  sectionTitle: pod?.heading,
  products: (pod?.section ?? []).map((section) => ({
    heading: section.heading ?? '',
    subtitle: section.sub_heading ?? '',
    media: getPicture(section),
    reference: section.key,
  })),
});

/**
 * Returns the kinds of devices that the customer has, in the order of the content. The subtitle
 * says how many there are.
 */
export const filterAndMapSmartHomeProducts = (
  { products }: ReturnType<typeof transformSmartHomeProducts>,
  held: readonly SmartHomeProduct[],
) =>
  products.flatMap((product) => {
    const count = held.filter(({ reference }) => reference === product.reference).length;
    return count ? { ...product, subtitle: fillTemplate(product.subtitle, { count }) } : [];
  });
