import type { ContentPod } from 'core/content';
import { fillTemplate } from 'helpers/templates';
import { getPicture } from '../ground/readContent';
import type { SmartHomeProduct } from '../ground/smartHomeSelector';

/** Every kind of device that editors describe. A section's key is the product's reference. */
export const transformSmartHomeProducts = (pod?: ContentPod) => ({
  sectionTitle: pod?.heading,
  products: (pod?.section ?? []).map((section) => ({
    heading: section.heading ?? '',
    subtitle: section.sub_heading ?? '',
    media: getPicture(section),
    reference: section.key,
  })),
});

/** The kinds that the customer holds, in the editors' order, each with how many there are. */
export const filterAndMapSmartHomeProducts = (
  { products }: ReturnType<typeof transformSmartHomeProducts>,
  held: readonly SmartHomeProduct[],
) =>
  products.flatMap((product) => {
    const count = held.filter(({ reference }) => reference === product.reference).length;
    return count ? { ...product, subtitle: fillTemplate(product.subtitle, { count }) } : [];
  });
