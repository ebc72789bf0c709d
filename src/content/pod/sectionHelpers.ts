import type { FieldData } from 'content/page/CmsPageVariantContext';
import { findByKey } from 'content/page/findContent';
import type { ContentSection } from 'core/content';
import { replaceVariables } from 'helpers/contentTemplates';
import { resolveKey } from 'helpers/screens';
import { getTexts } from './podHelpers';

export type SectionHelpers = ReturnType<typeof createSectionHelpers>;

/** Questions to a section. Keys may be relative to it, except that of `getMedia`. */
export function createSectionHelpers(
  section: ContentSection | undefined,
  podKey: string,
  fieldData: FieldData = {},
) {
  const { key: sectionKey = '', cta = [], media = [] } = section ?? {};
  const texts = getTexts(section);

  return {
    getText: () => texts,
    getCta: (key: string) => findByKey(cta, resolveKey(sectionKey, key)),
    getCtas: () => cta,
    getMediaUrl: (key: string) => findByKey(media, resolveKey(sectionKey, key))?.asset?.url ?? '',
    getMediaByIndex: (index: number) => media[index],
    /** The key is relative to the pod. */
    getMedia: (key: string) => findByKey(media, resolveKey(podKey, key)),
    getAllMedia: () => media,
    getReplacedText: () => replaceVariables(texts, fieldData),
  };
}
