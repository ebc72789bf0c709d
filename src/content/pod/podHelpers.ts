import { findByKey } from 'content/page/findContent';
import type { ContentPod, ContentSection } from 'core/content';
import { resolveKey } from 'helpers/screens';
import type { ShowPodAlert } from './usePodAlert';

export type PodHelpers = ReturnType<typeof createPodHelpers>;

/** Returns the text fields that pods and sections share. Missing fields become empty strings. */
export const getTexts = (holder?: ContentSection) => ({
  heading: holder?.heading ?? '',
  body: holder?.body_text ?? '',
  sub_heading: holder?.sub_heading ?? '',
});

/**
 * Creates functions that read the content of a pod. Keys can be relative to the pod. If the pod is
 * missing, the functions return the same as for an empty pod.
 */
export function createPodHelpers(
  pod: ContentPod | undefined,
  cmsPageKey: string,
  getAlert: ShowPodAlert,
) {
  const { key: podKey = '', cta = [], media = [], section = [] } = pod ?? {};
  const { children = [], terms = [] } = pod ?? {};
  const texts = { ...getTexts(pod), disclaimer: pod?.disclaimer ?? '' };

  const getCta = (key: string) => findByKey(cta, resolveKey(podKey, key));
  const getMedia = (key: string) => findByKey(media, resolveKey(podKey, key));
  const getSection = (key: string) => findByKey(section, resolveKey(podKey, key));

  return {
    getAlert,
    getCta,
    getCtaText: (key: string) => getCta(key)?.text?.replaceAll('\\n', '\n') ?? '',
    getMedia,
    getText: () => texts,
    getMediaUrl: (key: string) => getMedia(key)?.asset?.url ?? '',
    getMediaLogoUrl: (key: string) => getMedia(key)?.logo?.url ?? '',
    getSectionText: (key: string) => getTexts(getSection(key)),
    getMediaUrlByIndex: (index: number) => media[index]?.asset?.url ?? '',
    getSection,
    getSections: () => section,
    getComponentChildren: () => children,
    getAllMedia: () => media,
    getCtaURL: (key: string) => getCta(key)?.url ?? '',
    getCtaMedia: (key: string) => getCta(key)?.media?.[0],
    getCtaMediaByIndex: (index: number) => cta[index]?.media?.[0],
    getCtas: () => cta,
    getTerms: () => terms,
    getTags: () => pod?.tags,
    getMediaByIndex: (index: number) => media[index],
    getCtaByIndex: (index: number) => cta[index],
    getCurrentPod: () => pod,
    getCMSPageKey: () => cmsPageKey,
    getProductPrice: () => pod?.product_price?.[0],
  };
}
