import {
  type ContentPod,
  type ContentQueryOptions,
  ContentStacks,
  transformContent,
  useContentQuery,
} from 'core/content';

/** The linked content to include with each pod. */
export const podIncludes = [
  'media',
  'media.copyrights',
  'terms',
  'section.media',
  'section.media.copyrights',
  'section.terms',
  'cta.media',
  'children',
  'children.media',
  'children.media.copyrights',
  'children.section.media',
  'children.terms',
  'product_price',
  'highlight',
  'section.highlight',
  'countdowns',
];

export const transformPod = (body: string) =>
  transformContent<ContentPod>(body)?.map((pod) => ({
    heading: pod.heading,
    reference: pod.key,
    title: pod.title,
    subHeading: pod.sub_heading,
    body: pod.body_text,
    media: pod.media?.[0],
    cta: pod.cta,
    section: pod.section,
    terms: pod.terms,
  })) ?? null;

export type PodRecord = NonNullable<ReturnType<typeof transformPod>>[number];

type Request<Data, Selected> = {
  podKeys: readonly string[];
  includedContent: readonly string[];
  config: { transformResponse: (body: string) => Data };
  options?: ContentQueryOptions<Data, Selected>;
};

export const usePod = <Data, Selected = Data>({
  podKeys,
  includedContent,
  config,
  options,
}: Request<Data, Selected>) =>
  useContentQuery(
    {
      queryKey: ['pod', podKeys, includedContent],
      path: `${ContentStacks.CCV2}/pod`,
      query: { key: { $in: podKeys } },
      include: includedContent,
      transform: config.transformResponse,
    },
    options,
  );

/** Loads pods by their full keys, without their pages. The order of the result can vary. */
export const useContentStackPod = <Selected = PodRecord[] | null>(
  podKeys: readonly string[] = [],
  options?: ContentQueryOptions<PodRecord[] | null, Selected>,
) =>
  usePod({
    podKeys,
    includedContent: podIncludes,
    config: { transformResponse: transformPod },
    options,
  });
