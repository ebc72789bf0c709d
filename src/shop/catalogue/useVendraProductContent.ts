import { type ProductVariant, useContentStackProductVariant } from 'content/queries';
import { type ContentCta, ContentStacks, type StackPath } from 'core/content';

/** A product's content for the TV screens. */
export type ProductContent = Omit<ProductVariant, 'ctas'> & { ctas?: ContentCta[] };

/** A section for the TV screens replaces all five fields, even with undefined. */
export function resolveVendraSectionContent({ sections }: Pick<ProductVariant, 'sections'>) {
  const section = sections?.find(({ key }) => key === 'my-orvo-tv');
  if (!section) return {};
  const { heading, sub_heading: subHeading, body_text: body, media, cta: ctas } = section;
  return { heading, subHeading, body, media: media?.[0], ctas };
}

const select = (records: ProductVariant[] | null) =>
  records?.map((record): ProductContent => ({ ...record, ...resolveVendraSectionContent(record) }));

/** An empty list would fetch all products, so disable the query while there are no codes. */
export function useVendraProductContent(
  references: readonly string[],
  options?: { enabled?: boolean },
  stack: StackPath = ContentStacks.ZELT,
) {
  const { data, isLoading, isError, refetch } = useContentStackProductVariant(
    references,
    { ...options, select },
    stack,
  );
  return { data, isLoading, isError, refetch };
}
