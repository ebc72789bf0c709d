import type { ProductTileProps } from 'design/tiles/ProductTile';

export const CHANGE_PACKAGE_KEY = 'zuviz3.tv.changeMyPackage';

export type BillProduct = { type?: string | null; catalogueProductId?: string | null } | null;

type Picture = { file?: { url?: string }; asset?: { url?: string } };

/** The content for a package, or the pod with the link for changing the package. */
export type ProductContent = {
  package_id?: string;
  reference?: string;
  title?: string;
  heading?: string;
  subHeading?: string;
  media?: Picture | readonly Picture[] | null;
};

export type ProductItem = ProductTileProps & { forceFullWidth?: boolean };

type PressRule = (content: ProductContent) => () => void;

const getImageUrl = (media: ProductContent['media']) =>
  media && 'length' in media ? media[0]?.file?.url : (media?.file ?? media?.asset)?.url;

function formatProduct(content: ProductContent, getPress: PressRule): ProductItem {
  const title = (content.reference === CHANGE_PACKAGE_KEY ? content.heading : content.title) ?? '';
  return {
    title,
    accessibilityLabel: title,
    gradient: 'greyGradientStripe',
    image: { uri: getImageUrl(content.media) },
    onPress: getPress(content),
    analyticsElement: content.reference ?? `product-tile-${content.package_id}`,
  };
}

/** Returns tiles for the entries that are on the bill, grouped into packages and hardware. */
export function groupProducts(
  entries: readonly ProductContent[],
  billed: readonly BillProduct[],
  getPress: PressRule,
) {
  const groups = { packages: [] as ProductItem[], hardware: [] as ProductItem[] };
  for (const entry of entries) {
    const ids = [entry.reference, entry.package_id];
    const product = billed.find((it) => ids.includes(it?.catalogueProductId ?? ''));
    if (!product) continue;
    const group = product.type === 'NON_HARDWARE' ? groups.packages : groups.hardware;
    group.push(formatProduct(entry, getPress));
  }
  return groups;
}
