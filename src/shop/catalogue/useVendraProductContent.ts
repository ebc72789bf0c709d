import { type ProductVariant, useContentStackProductVariant } from 'content/queries';
import { type ContentCta, ContentStacks, type StackPath } from 'core/content';

/** What is said about a product on the TV screens. */
export type ProductContent = Omit<ProductVariant, 'ctas'> & { ctas?: ContentCta[] };

/** A section for the TV screens replaces all five, also by nothing. */
export function resolveVendraSectionContent({ sections }: Pick<ProductVariant, 'sections'>) {
  const section = sections?.find(({ key }) => key === 'my-orvo-tv');
  if (!section) return {};
  const { heading, sub_heading: subHeading, body_text: body, media, cta: ctas } = section;
  return { heading, subHeading, body, media: media?.[0], ctas };
}

const select = (records: ProductVariant[] | null) =>
  records?.map((record): ProductContent => ({ ...record, ...resolveVendraSectionContent(record) }));

/** An empty list asks for all products: disable the query until there is a code. */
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
