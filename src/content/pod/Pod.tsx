import type { Wiring } from 'content/buttons/wiring';
import { CmsPageVariantContext, type FieldData } from 'content/page/CmsPageVariantContext';
import { selectPodByKey } from 'content/page/findContent';
import { MissingContent } from 'content/page/MissingContent';
import { type ChildrenOf, renderChildren } from 'content/page/renderChildren';
import { type SpacingStep, spacingScale } from 'design/theme';
import { resolveKey } from 'helpers/screens';
import { useContext, useMemo } from 'react';
import type { ViewProps } from 'react-native';
import { ContentWrapper } from './ContentWrapper';
import { CmsPodContext } from './contexts';
import { createPodHelpers, type PodHelpers } from './podHelpers';
import { usePodAlert } from './usePodAlert';

export type PodProps = Omit<ViewProps, 'children'> & {
  /** The full key, or a key relative to the page: ".hero". */
  podKey: string;
  /** Replaces the page's placeholder values. */
  fieldData?: FieldData;
  /** The name of the pod's analytics section. Without a name, the pod is not a section. */
  analyticsName?: string;
  wiring?: Wiring;
  /** Renders the content even if the page does not contain this pod. */
  alwaysRender?: boolean;
  marginTopSize?: SpacingStep;
  /** Adds the page's margins on both sides. */
  showGutter?: boolean;
  children?: ChildrenOf<PodHelpers>;
};

/** Provides one pod of the page to the text, images and buttons inside it. */
export function Pod({
  podKey,
  fieldData: ownFieldData,
  analyticsName,
  wiring,
  alwaysRender = false,
  marginTopSize,
  showGutter = false,
  children,
  ...view
}: PodProps) {
  const { cmsPageKey = '', pageVariant, ...page } = useContext(CmsPageVariantContext);
  const key = resolveKey(cmsPageKey, podKey);
  const pod = selectPodByKey(pageVariant, key);
  const fieldData = ownFieldData ?? page.fieldData;
  const getAlert = usePodAlert(ownFieldData);

  const helpers = useMemo(
    () => createPodHelpers(pod, cmsPageKey, getAlert),
    [pod, cmsPageKey, getAlert],
  );
  const context = useMemo(
    () => ({ pod, key, helpers, fieldData, wiring }),
    [pod, key, helpers, fieldData, wiring],
  );

  if (!pod && !page.cmsIsLoading && !alwaysRender) {
    return <MissingContent testID={`${key}.error`} message={`CCv2 POD failed to load: ${key}`} />;
  }

  const margins = [
    showGutter && { marginHorizontal: spacingScale.l },
    marginTopSize && { marginTop: spacingScale[marginTopSize] },
  ];

  return (
    <ContentWrapper
      analyticsName={analyticsName}
      view={margins.some(Boolean) ? { ...view, style: [margins, view.style] } : view}
      defaultTestID={`${podKey}.pod`}
    >
      <CmsPodContext value={context}>{renderChildren(children, helpers)}</CmsPodContext>
    </ContentWrapper>
  );
}
