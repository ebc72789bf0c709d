import type { PageVariant } from 'core/content';
import { createContext } from 'react';

/** Values for the placeholders in the editors' content, such as "{{count}}" or "%%count%%". */
export type FieldData = Readonly<Record<string, unknown>>;

type CmsPage = {
  cmsPageKey?: string;
  pageVariant?: PageVariant;
  /** True until the page has loaded. */
  cmsIsLoading?: boolean;
  fieldData?: FieldData;
  /** Any values that a screen passes to its own components. */
  contextualData?: Readonly<Record<string, unknown>>;
};

export const CmsPageVariantContext = createContext<CmsPage>({});
