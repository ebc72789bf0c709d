import type { keepPreviousData } from '@tanstack/react-query';
import { type ProductVariant, useContentStackProductVariant } from 'content/queries';
import { type ContentCta, ContentStacks, type StackPath } from 'core/content';

/** A product's content for the TV screens. */
export type ProductContent = Omit<ProductVariant, 'ctas'> & { ctas?: ContentCta[] };

/**
 * Returns the fields that replace the product's general content on TV screens. If the product has a
 * section for them, that section replaces all five fields, even those that it leaves empty.
 */
export function resolveVendraSectionContent({ sections }: Pick<ProductVariant, 'sections'>) {
  const section = sections?.find(({ key }) => key === 'my-orvo-tv');
  if (!section) return {};
  const { heading, sub_heading: subHeading, body_text: body, media, cta: ctas } = section;
  return { heading, subHeading, body, media: media?.[0], ctas };
}

const select = (records: ProductVariant[] | null) =>
  records?.map((record): ProductContent => ({ ...record, ...resolveVendraSectionContent(record) }));

/**
 * Disable this query while `references` is empty, because an empty list would fetch all products.
 */
export const useVendraProductContent = (
  references: readonly string[],
  options?: { enabled?: boolean; placeholderData?: typeof keepPreviousData },
  stack: StackPath = ContentStacks.ZELT,
) => useContentStackProductVariant(references, { ...options, select }, stack);
