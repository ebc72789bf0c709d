import {
  type ContentState,
  type ProductVariant,
  useContentStackProductVariant,
} from 'content/queries';
import { ContentStacks } from 'core/content';
import { TV_SCIDS } from 'core/products/tvProducts';
import { isNotEmpty } from 'helpers/values';
import { usePincMessaging } from './usePincMessaging';

export type OptionTexts = ReturnType<typeof useProductOptionCmsData>;

const satelliteCodes: readonly string[] = Object.values(TV_SCIDS).flatMap(Object.values);

/** Returns the product's terms, or the disclaimer of its offers if it has none. */
export function resolveCmsTerms({ terms, sections }: Pick<ProductVariant, 'terms' | 'sections'>) {
  const lines = terms?.length
    ? terms.map(({ body_text }) => body_text)
    : [sections?.find(({ key }) => key === 'offers')?.disclaimer];
  return lines.filter(isNotEmpty);
}

/** Returns the logo, heading, button labels and legal text of a product's options. */
export function useProductOptionCmsData(scid: string) {
  const pinc = usePincMessaging({ scid }).data;
  const stack = satelliteCodes.includes(scid) ? ContentStacks.CCV2 : ContentStacks.ZELT;
  const query = useContentStackProductVariant([scid], { enabled: !!scid }, stack);
  const content = query.data?.find(({ reference }) => reference.includes(scid));

  return {
    cmsProductData: content,
    cmsHeading: content?.heading,
    cmsProductThumbnail: content?.thumbnail.url ?? '',
    cmsProductDescription: content?.thumbnail.description ?? '',
    cmsTerms: content && resolveCmsTerms(content),
    pincTerms: content && [pinc].filter(isNotEmpty),
    getCtaText: (state: ContentState) =>
      content?.stateDetails.find(({ key }) => key === state)?.ctas[0]?.text ?? '',
    /** True if there is no content and no request in flight. */
    hasFailed: !content && !query.isFetching,
    refetch: query.refetch,
  };
}
