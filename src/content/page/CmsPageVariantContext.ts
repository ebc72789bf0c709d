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
  /** Further values for the components on the page, which read them from this context. */
  contextualData?: Readonly<Record<string, unknown>>;
};

export const CmsPageVariantContext = createContext<CmsPage>({});
