import type { FieldData } from 'content/page/CmsPageVariantContext';
import { findByKey } from 'content/page/findContent';
import { useMissingContentLog } from 'content/page/MissingContent';
import { type ChildrenOf, renderChildren } from 'content/page/renderChildren';
import { Text } from 'design/text';
import { resolveKey } from 'helpers/screens';
import { useMemo } from 'react';
import type { ViewProps } from 'react-native';
import { ContentWrapper } from './ContentWrapper';
import { CmsSectionContext, usePodContext } from './contexts';
import { createSectionHelpers, type SectionHelpers } from './sectionHelpers';

type Props = Omit<ViewProps, 'children'> & {
  /** The full key, or a key relative to the pod: ".intro". */
  sectionKey: string;
  /** Replaces the pod's placeholder values. */
  fieldData?: FieldData;
  /** The name of the analytics section. Without a name, presses belong to the surrounding one. */
  analyticsName?: string;
  children?: ChildrenOf<SectionHelpers>;
};

/** Provides one section of the pod to the text, images and buttons inside it. */
export function PodSection({
  sectionKey,
  fieldData: ownFieldData,
  analyticsName,
  children,
  ...view
}: Props) {
  const { pod, key: podKey, wiring, fieldData: podFieldData } = usePodContext();
  const fullKey = resolveKey(podKey, sectionKey);
  const section = findByKey(pod?.section, fullKey);
  const fieldData = ownFieldData ?? podFieldData;
  useMissingContentLog(!section && `CCv2 Section failed to load: ${fullKey}`);

  const helpers = useMemo(
    () => createSectionHelpers(section, podKey, ownFieldData),
    [section, podKey, ownFieldData],
  );
  const context = useMemo(
    () => ({ section, key: sectionKey, helpers, fieldData, wiring }),
    [section, sectionKey, helpers, fieldData, wiring],
  );

  if (!section) return <Text type="heading1" testID={`${podKey}.error`} />;
  return (
    <ContentWrapper
      analyticsName={analyticsName}
      view={view}
      defaultTestID={`${sectionKey}.section`}
    >
      <CmsSectionContext value={context}>{renderChildren(children, helpers)}</CmsSectionContext>
    </ContentWrapper>
  );
}
