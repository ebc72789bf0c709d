import type { Wiring } from 'content/buttons/wiring';
import type { FieldData } from 'content/page/CmsPageVariantContext';
import type { ContentPod, ContentSection } from 'core/content';
import { noop } from 'helpers/values';
import { createContext, useContext } from 'react';
import { createPodHelpers, type PodHelpers } from './podHelpers';
import { createSectionHelpers, type SectionHelpers } from './sectionHelpers';

type Shared = { fieldData?: FieldData; wiring?: Wiring };

type CmsPod = Shared & {
  pod?: ContentPod;
  /** The full key, even if the page does not contain this pod. */
  key: string;
  helpers: PodHelpers;
};

type CmsSection = Shared & {
  section?: ContentSection;
  /** The key that was passed to the component. It can be relative to the pod. */
  key: string;
  helpers: SectionHelpers;
};

export const CmsPodContext = createContext<CmsPod>({
  key: '',
  helpers: createPodHelpers(undefined, '', noop),
});

export const CmsSectionContext = createContext<CmsSection>({
  key: '',
  helpers: createSectionHelpers(undefined, ''),
});

/** Returns the surrounding pod. */
export const usePodContext = () => useContext(CmsPodContext);

/** Returns the surrounding section. */
export const usePodSection = () => useContext(CmsSectionContext);
