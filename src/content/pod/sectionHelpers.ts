import type { FieldData } from 'content/page/CmsPageVariantContext';
import { findByKey } from 'content/page/findContent';
import type { ContentSection } from 'core/content';
import { replaceVariables } from 'helpers/contentTemplates';
import { resolveKey } from 'helpers/screens';
import { getTexts } from './podHelpers';

export type SectionHelpers = ReturnType<typeof createSectionHelpers>;

/**
 * Creates functions that read the content of a section. Keys can be relative to the section, except
 * in `getMedia`.
 */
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
    /** Returns a media item. The key can be relative to the pod. */
    getMedia: (key: string) => findByKey(media, resolveKey(podKey, key)),
    getAllMedia: () => media,
    getReplacedText: () => replaceVariables(texts, fieldData),
  };
}
