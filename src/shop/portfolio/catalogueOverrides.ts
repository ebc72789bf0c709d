import type { ContentResponse, PageVariant } from 'core/content';

/** A name for all products of a catalogue, optionally different for each status. */
type HeadingOverride = { default?: string; states?: Partial<Record<string, string>> };
type HeadingOverrides = Partial<Record<string, HeadingOverride>>;

/** Keyed by catalogue name. If several catalogues contain a product, the first one applies. */
export type CatalogueOverrides = Record<string, { scids: string[]; override: HeadingOverride }>;

export type DigitalCatalogue = ContentResponse<{ name?: string }>;

/**
 * Returns the names that editors set for the products of each catalogue. The key of a pod is the
 * name of its catalogue.
 */
export function selectHeadingOverrides(page: PageVariant | null): HeadingOverrides | undefined {
  const pods = page?.pods?.filter(({ key }) => key);
  const entries = pods?.map(({ key, heading, product }) => {
    const states = product?.portfolio?.map(({ status, title }) => [status, title]);
    return [key, { default: heading, states: states && Object.fromEntries(states) }];
  });
  return entries && Object.fromEntries(entries);
}

export function filterCatalogueData(
  { data = [], included = [] }: DigitalCatalogue = {},
  overrides: HeadingOverrides = {},
): CatalogueOverrides {
  const entries = data.map(({ attributes: { name = '' } = {}, relationships }) => {
    const ids = relationships?.products?.data?.map(({ id }) => id) ?? [];
    const products = included.filter(({ id }) => ids.includes(id));
    const scids = products.map(({ attributes }) => String(attributes?.scid));
    return [name, { scids, override: overrides[name] ?? { default: '' } }];
  });
  return Object.fromEntries(entries);
}

export function getOverrideForProduct(code: string, overrides: CatalogueOverrides, status: string) {
  const { override } = Object.values(overrides).find(({ scids }) => scids.includes(code)) ?? {};
  return override?.states?.[status] ?? override?.default;
}
