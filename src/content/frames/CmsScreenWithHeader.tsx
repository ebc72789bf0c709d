import { ScreenWithHeader } from 'design/frames';
import type { ComponentProps } from 'react';
import { CmsFrame, type CmsFrameProps } from './CmsFrame';

type Props = CmsFrameProps & ComponentProps<typeof ScreenWithHeader> & { showTitle?: boolean };

/** Renders a page from the content service as a screen with a header. */
export const CmsScreenWithHeader = ({ showTitle = true, testID, ...props }: Props) => (
  <CmsFrame props={props}>
    {({ pageKey, page, title, state, own }) => {
      const shownTitle = showTitle ? title : undefined;
      const standing = page.isError
        ? { testID: testID ?? `${pageKey}.error` }
        : state.isLoading
          ? { testID: testID ?? `${pageKey}.loading`, title: shownTitle }
          : { testID, title: props.title ?? shownTitle };
      return <ScreenWithHeader {...own} {...state} {...standing} />;
    }}
  </CmsFrame>
);
