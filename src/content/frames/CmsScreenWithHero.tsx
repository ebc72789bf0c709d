import type { PageState } from 'content/page/CmsPageVariant';
import { type ChildrenOf, renderChildren } from 'content/page/renderChildren';
import { ScreenWithHeroImage } from 'design/frames';
import type { ComponentProps } from 'react';
import { CmsFrame, type CmsFrameProps } from './CmsFrame';

type Props = CmsFrameProps &
  Omit<ComponentProps<typeof ScreenWithHeroImage>, 'children' | 'error'> & {
    children?: ChildrenOf<Pick<PageState, 'getPage' | 'getPods'>>;
  };

/** Renders a page from the content service as a screen with a large image at the top. */
export const CmsScreenWithHero = ({ children, ...props }: Props) => (
  <CmsFrame props={props}>
    {({ page: { getPage, getPods }, title, state, own }) => (
      <ScreenWithHeroImage {...own} {...state} title={title}>
        {!state.isLoading && !state.isError && renderChildren(children, { getPage, getPods })}
      </ScreenWithHeroImage>
    )}
  </CmsFrame>
);
