import type { PageVariant } from 'core/content';
import { createContext } from 'react';

/** The values that editors name in their texts, as "{{count}}" or "%%count%%". */
export type FieldData = Readonly<Record<string, unknown>>;

type CmsPage = {
  cmsPageKey?: string;
  pageVariant?: PageVariant;
  /** The page has not arrived yet. */
  cmsIsLoading?: boolean;
  fieldData?: FieldData;
  /** Whatever a screen wants its own components to know. */
  contextualData?: Readonly<Record<string, unknown>>;
};

export const CmsPageVariantContext = createContext<CmsPage>({});
