import {
  CmsPageVariant,
  type CmsPageVariantProps,
  type PageState,
} from 'content/page/CmsPageVariant';
import { getScreenConfig, type ScreenEntry } from 'helpers/screens';
import { type ReactNode, useState } from 'react';
import { useTrackedScreen } from 'telemetry/analytics/useTrackedScreen';

/** The props that all frames for content pages share. */
export type CmsFrameProps = Pick<
  CmsPageVariantProps,
  'pod' | 'container' | 'fieldData' | 'stack' | 'statusCallback'
> & {
  /** The key of the page, or the screen's entry in `ScreenRegistry`. */
  cmsKey?: string | ScreenEntry;
  /** The screen's name for analytics. By default, the name in the registry entry. */
  trackedScreen?: string;
  /** Replaces the page's title. */
  title?: string;
  /** Set this if the screen is still useful if its page is not published. */
  isPageOptional?: boolean;
  /** True while other data of the screen is loading. */
  isLoading?: boolean;
  /** True if other data of the screen has failed to load. */
  isError?: boolean;
  /** The error of the screen's other data, for the report of the error page. */
  error?: unknown;
  /** Reloads the screen's other data. The frame itself refetches a page that has failed. */
  retry?: () => void;
};

type Frame<Props> = {
  pageKey: string;
  page: PageState;
  title?: string;
  /**
   * The combined state of the page and the screen's other data, as props for a frame from `design`.
   */
  state: { isLoading: boolean; isError: boolean; error: unknown; retry(): void };
  /** The props that only this kind of frame has. */
  own: Omit<Props, keyof CmsFrameProps>;
};

/**
 * Loads the page of a screen and reports the screen to analytics. The child function renders the
 * frame.
 */
export function CmsFrame<Props extends CmsFrameProps>({
  props,
  children,
}: {
  props: Props;
  children: (frame: Frame<Props>) => ReactNode;
}) {
  const {
    cmsKey = '',
    trackedScreen,
    title,
    isLoading = false,
    isError = false,
    error,
    isPageOptional = false,
    retry,
    pod,
    container,
    fieldData,
    stack,
    statusCallback,
    ...own
  } = props;
  const isEntry = typeof cmsKey === 'object';
  const pageKey = isEntry ? getScreenConfig(cmsKey).cmsKey : cmsKey;
  // Stored in state, so that the screen keeps the analytics name with which it was opened.
  const [trackedName] = useState(trackedScreen ?? (isEntry ? cmsKey.analyticsKey : undefined));
  useTrackedScreen(trackedName);

  return (
    <CmsPageVariant
      {...{ container, fieldData, stack, statusCallback }}
      cmsPageKey={pageKey}
      alwaysRender
      isOptional={isPageOptional}
      // The frame is rendered inside the pod, so render it even if the page does not contain the
      // pod.
      pod={pod && { ...pod, alwaysRender: true }}
    >
      {(found) => {
        const page =
          isPageOptional && found.status === 'missing'
            ? { ...found, isPending: false, isError: false }
            : found;
        return children({
          pageKey,
          page,
          title: title ?? page.getPage()?.page_title,
          state: {
            isLoading: page.isPending || isLoading,
            isError: page.isError || isError,
            error: page.isError ? page.error : error,
            retry() {
              if (page.isError || !retry) page.refetch();
              retry?.();
            },
          },
          own,
        });
      }}
    </CmsPageVariant>
  );
}
