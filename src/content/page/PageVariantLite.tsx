import { useContentStackPageVariant } from 'content/queries/usePageVariant';
import type { ContentPod, PageVariant } from 'core/content';
import { type DataLayer, useDataLayer } from 'core/dataLayer/useDataLayer';
import { EventError } from 'helpers/events';
import { noop } from 'helpers/values';
import { createContext, type PropsWithChildren, useEffect, useMemo } from 'react';
import { selectPodByKey } from './findContent';
import { notPublished } from './notPublished';

type LitePage = {
  cmsPageKey: string;
  pageVariant?: PageVariant;
  contextualData?: Readonly<Record<string, unknown>>;
  helpers: {
    /**
     * Returns a pod by its full key. With `reportMissing`, a missing pod is reported as an error.
     * If you try several keys, set it only for the last one.
     */
    getPodByKey(podKey: string, reportMissing?: boolean): ContentPod | undefined;
  };
  isError: boolean;
  /** Why there is no page. */
  error?: unknown;
  /** Also true while the request is paused because the device is offline. */
  isLoading: boolean;
  refetch(): unknown;
};

type Props = PropsWithChildren<
  Pick<LitePage, 'cmsPageKey' | 'contextualData'> & { stack?: string }
>;

export const PageVariantLiteContext = createContext<LitePage>({
  cmsPageKey: '',
  helpers: { getPodByKey: () => undefined },
  isError: false,
  isLoading: false,
  refetch: noop,
});

export const getPodByKey =
  (pageVariant: PageVariant | undefined, cmsStack: string, emitEvent: DataLayer['emitEvent']) =>
  (cmsKey: string, reportMissing = false) => {
    const pod = selectPodByKey(pageVariant, cmsKey);
    if (!pod && reportMissing) {
      emitEvent(EventError.CMS_ERROR, 'page-variant-lite.get-pod-by-key', { cmsKey, cmsStack });
    }
    return pod;
  };

/** Loads a page and provides it to screens that render its content themselves. */
export function PageVariantLite({ cmsPageKey, contextualData, stack = 'ccv2', children }: Props) {
  const { emitEvent } = useDataLayer();
  const query = useContentStackPageVariant(cmsPageKey, undefined, stack);
  const { isPending: isLoading, isLoadingError: isError, refetch } = query;
  const pageVariant = query.data ?? undefined;
  const error = query.data === null ? notPublished : query.error;

  useEffect(() => {
    if (!isError) return;
    emitEvent(EventError.CMS_ERROR, 'page-variant-lite', { cmsKey: cmsPageKey, cmsStack: stack });
  }, [isError, cmsPageKey, stack, emitEvent]);

  const helpers = useMemo(
    () => ({ getPodByKey: getPodByKey(pageVariant, stack, emitEvent) }),
    [pageVariant, stack, emitEvent],
  );
  const page = useMemo(
    () => ({
      cmsPageKey,
      pageVariant,
      contextualData,
      helpers,
      isError,
      error,
      isLoading,
      refetch,
    }),
    [cmsPageKey, pageVariant, contextualData, helpers, isError, error, isLoading, refetch],
  );

  return <PageVariantLiteContext value={page}>{children}</PageVariantLiteContext>;
}
