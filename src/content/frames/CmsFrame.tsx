import {
  CmsPageVariant,
  type CmsPageVariantProps,
  type PageState,
} from 'content/page/CmsPageVariant';
import { getScreenConfig, type ScreenEntry } from 'helpers/screens';
import { type ReactNode, useState } from 'react';
import { useTrackedScreen } from 'telemetry/analytics/useTrackedScreen';

/** What every frame over a page is told. */
export type CmsFrameProps = Pick<
  CmsPageVariantProps,
  'pod' | 'container' | 'fieldData' | 'stack' | 'statusCallback'
> & {
  /** The page's key, or the screen's entry in `ScreenRegistry`. */
  cmsKey?: string | ScreenEntry;
  /** The screen's name for analytics, if not the entry's own. */
  trackedScreen?: string;
  /** Replaces the page's. */
  title?: string;
  /** The screen waits for something besides the page. */
  isLoading?: boolean;
  /** Something besides the page has failed. */
  isError?: boolean;
  /** Loads that again. A page that has failed is asked for again in any case. */
  retry?: () => void;
};

type Frame<Props> = {
  pageKey: string;
  page: PageState;
  title?: string;
  /** How page and screen stand together, as the design system's frames take it. */
  state: { isLoading: boolean; isError: boolean; retry(): void };
  /** The properties that are the frame's own. */
  own: Omit<Props, keyof CmsFrameProps>;
};

/** Loads a screen's page and tells analytics of the screen. Its child draws the frame. */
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
  // A screen keeps the name that it had when it opened.
  const [trackedName] = useState(trackedScreen ?? (isEntry ? cmsKey.analyticsKey : undefined));
  useTrackedScreen(trackedName);

  return (
    <CmsPageVariant
      {...{ container, fieldData, stack, statusCallback }}
      cmsPageKey={pageKey}
      alwaysRender
      // The pod stands around the whole frame, which must not vanish with it.
      pod={pod && { ...pod, alwaysRender: true }}
    >
      {(page) =>
        children({
          pageKey,
          page,
          title: title ?? page.getPage()?.page_title,
          state: {
            isLoading: page.isPending || isLoading,
            isError: page.isError || isError,
            retry() {
              if (page.isError || !retry) page.refetch();
              retry?.();
            },
          },
          own,
        })
      }
    </CmsPageVariant>
  );
}
