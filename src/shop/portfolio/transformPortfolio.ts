import { FeaturedProductCategory, ThirdPartyActivationStatus } from 'core/gateway/schema';
import type { PortfolioFragment } from 'core/operations/portfolio/userPortfolioProducts.generated';
import { ProductCardState } from 'core/products/cardStates';
import { resolveShortestOffer } from 'core/products/offers';
import { isPuck, rollUpPucks } from 'core/products/pucks';
import { toAnalyticsElement } from 'helpers/toAnalyticsElement';
import { getFirstNonEmptyValue } from 'helpers/values';
import type { ProductContent } from '../catalogue/useVendraProductContent';
import { type CatalogueOverrides, getOverrideForProduct } from './catalogueOverrides';
import { resolveSubcopyList, type SubcopyLine } from './resolveSubcopyList';

/** One of the customer's TV products with its content. */
export type PortfolioItem = {
  /** For the customer's primary puck, both `reference` and `suid` end in ":PRIMARY". */
  reference: string;
  suid: string;
  heading: string;
  thumbnail: ProductContent['thumbnail'];
  subcopyList: SubcopyLine[];
  status: string;
  analyticsElement: string;
  groups?: string[];
};

type Product = NonNullable<PortfolioFragment['products']>[number];

type Sources = {
  customerPortfolio?: { products: readonly Product[] | null };
  cmsProductContent?: readonly ProductContent[];
  catalogueOverrides: CatalogueOverrides;
  /** Replaces the lines from the content with the gateway's text. */
  usesGatewayTexts?: boolean;
};

const { ACTIVE, CEASED, LOST, PENDING_CANCEL, RETURNED } = ProductCardState;
const ended: readonly unknown[] = [LOST, RETURNED, CEASED];

/**
 * Returns the activation status from the partner for a partner app, unless the app is being
 * cancelled.
 */
export function resolveStatus(status: string | null, partnerStatus?: string | null) {
  if (status === PENDING_CANCEL || !partnerStatus) return status ?? '';
  return partnerStatus === ThirdPartyActivationStatus.Activated ? ACTIVE : partnerStatus;
}

/** Omits products that have ended, and those whose content has no name or no line for the status. */
export function transformPortfolio(sources: Sources): PortfolioItem[] {
  const products = sources.customerPortfolio?.products ?? [];
  const items = products.flatMap((product) => toItem(product, products, sources) ?? []);
  return rollUpPucks(items).filter(({ subcopyList }) => subcopyList.length > 0);
}

function toItem(product: Product, all: readonly Product[], sources: Sources) {
  const { reference, device, featuredCategory } = product;
  if (!reference || ended.includes(product.status)) return;

  const suid = product.suid ?? '';
  const suffix = isPuck(suid) && device?.isPrimary ? ':PRIMARY' : '';
  const content = sources.cmsProductContent?.find((one) => one.reference === reference + suffix);
  if (!content) return;

  const status = resolveStatus(product.status, product.thirdPartyActivationStatus);
  const override = getOverrideForProduct(reference, sources.catalogueOverrides, status);
  const name = getFirstNonEmptyValue(override, content.heading)?.trim() ?? '';
  const size = featuredCategory === FeaturedProductCategory.Lumira && content.subHeading?.trim();

  const isAlike = (other: Product) =>
    other.reference === reference &&
    other.status === status &&
    !other.device?.isPrimary === !device?.isPrimary;
  const lines = resolveSubcopyList(content.portfolioLineItems, {
    status,
    viewingEndDate: product.viewingEndDate,
    deviceColour: device?.colour?.displayValue,
    contractEndDate: product.contract?.endDate,
    creditAgreement: product.creditAgreement,
    offerEndDate: resolveShortestOffer(product.offerTimeline)?.endDate,
    quantity: all.filter(isAlike).length,
  });

  return {
    reference: reference + suffix,
    suid: suid + suffix,
    heading: size ? `${name} - ${size}` : name,
    thumbnail: content.thumbnail,
    subcopyList: chooseLines(lines, product, sources),
    status,
    analyticsElement: toAnalyticsElement(name),
    groups: product.groups ?? undefined,
  };
}

function chooseLines(
  lines: SubcopyLine[] = [],
  { subcopies }: Product,
  { usesGatewayTexts }: Sources,
): SubcopyLine[] {
  if (lines.length === 0 || !usesGatewayTexts) return lines;
  const text = subcopies?.[0]?.text;
  return text ? [{ text }] : [];
}
