import type { UseQueryResult } from '@tanstack/react-query';
import { Pod, type PodProps } from 'content/pod/Pod';
import { useContentStackPageVariant } from 'content/queries/usePageVariant';
import type { ContentPage, ContentPod, PageVariant } from 'core/content';
import { themed, useThemedStyles } from 'design/theme';
import { useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';
import { CmsPageVariantContext, type FieldData } from './CmsPageVariantContext';
import { useMissingContentLog } from './MissingContent';
import { notPublished } from './notPublished';
import { type ChildrenOf, renderChildren } from './renderChildren';

/** A page is missing if it or its pods are not published, or not in the customer's language. */
type PageStatus = 'loading' | 'error' | 'missing' | 'ready';

export type PageState = {
  status: PageStatus;
  /** True until the page has loaded, and while a missing one is loading again. */
  isPending: boolean;
  /** True if the page has failed to load or is missing. */
  isError: boolean;
  error: Error | null;
  pageVariant?: PageVariant;
  getPage(): ContentPage | undefined;
  getPods(): ContentPod[];
  refetch(): void;
};

export type CmsPageVariantProps = {
  cmsPageKey: string;
  /** "zelt" for pages about streaming TV. All other pages are in the default stack. */
  stack?: string;
  fieldData?: FieldData;
  contextualData?: Readonly<Record<string, unknown>>;
  /** Renders the content inside this pod. */
  pod?: Omit<PodProps, 'children'>;
  /** Adds the page's margins, and lets the content fill the height. */
  container?: boolean;
  /** Also renders the content while the page is loading or if it has failed to load. */
  alwaysRender?: boolean;
  /** Set this if the page may consist of its title only. */
  isOptional?: boolean;
  statusCallback?: (page: { isPending: boolean; isError: boolean; data?: PageVariant }) => void;
  children?: ChildrenOf<PageState>;
};

/** Loads a page and provides it to the pods inside this component. */
export function CmsPageVariant({
  cmsPageKey,
  stack,
  fieldData,
  contextualData,
  pod,
  container = false,
  alwaysRender = false,
  isOptional = false,
  statusCallback,
  children,
}: CmsPageVariantProps) {
  const styles = useThemedStyles(createStyles);
  const query = useContentStackPageVariant(cmsPageKey, undefined, stack);
  const { refetch } = query;
  const pageVariant = useOpenPage(query.data, cmsPageKey);
  const status = getStatus(query, pageVariant);
  const isError = status === 'error' || status === 'missing';

  useEffect(() => {
    const isPending = status === 'loading';
    statusCallback?.({ isPending, isError: status === 'error', data: pageVariant });
  }, [statusCallback, status, pageVariant]);

  const isLogged = isError && !(isOptional && pageVariant);
  useMissingContentLog(isLogged && `CCv2 PageVariant failed to load: ${cmsPageKey}`);

  const page = useMemo(() => {
    const cmsIsLoading = status === 'loading';
    return { cmsPageKey, pageVariant, cmsIsLoading, fieldData, contextualData };
  }, [cmsPageKey, pageVariant, status, fieldData, contextualData]);

  if (!alwaysRender && (status === 'loading' || status === 'error'))
    return <View testID={`${cmsPageKey}.${status}`} />;

  const content = renderChildren(children, {
    status,
    isPending: status === 'loading' || (status === 'missing' && query.isFetching),
    isError,
    error: status === 'missing' ? notPublished : query.error,
    pageVariant,
    getPage: () => pageVariant?.page?.[0],
    getPods: () => pageVariant?.pods ?? [],
    refetch: () => void refetch(),
  });
  const placed = pod?.podKey ? <Pod {...pod}>{content}</Pod> : content;

  return (
    <CmsPageVariantContext value={page}>
      {container ? <View style={styles.container}>{placed}</View> : placed}
    </CmsPageVariantContext>
  );
}

function getStatus(query: UseQueryResult, page: PageVariant | undefined): PageStatus {
  if (query.isPending) return 'loading';
  // A failed refetch does not count as an error, because the page that has already loaded stays
  // visible.
  if (query.isLoadingError) return 'error';
  return page?.pods?.length ? 'ready' : 'missing';
}

/** Keeps a page that editors withdraw while it is open, so that no half-filled form disappears. */
function useOpenPage(page: PageVariant | null | undefined, key: string) {
  const [last, setLast] = useState(page);
  // Undefined while another page or another language is loading, and null if the page is gone.
  if (page !== null && page !== last) setLast(page);
  return page ?? (last?.reference === key ? last : undefined);
}

const createStyles = themed(({ spacing }) => ({
  container: { flex: 1, marginHorizontal: spacing.l },
}));
