/*
 * Reads the pod from context, filters its sections and wraps each remaining one in a PodSection,
 * so that components inside find their own section in context.
 */
import { MissingContent } from 'content/page/MissingContent';
import { type ChildrenOf, renderChildren } from 'content/page/renderChildren';
import type { ContentSection } from 'core/content';
import type { StyleProp, ViewStyle } from 'react-native';
import { usePodContext } from './contexts';
import { PodSection } from './PodSection';

type Props = {
  filter?: (section: ContentSection) => boolean;
  sectionStyle?: StyleProp<ViewStyle>;
  children?: ChildrenOf<ContentSection>;
};

/** Renders the children once for each section of the pod. */
export function PodSections({ filter = () => true, sectionStyle, children }: Props) {
  const { pod, key } = usePodContext();
  if (!pod) return <MissingContent testID={`${key}.sections.error`} />;

  // A pod without sections, or with none that pass the filter, renders nothing; MissingContent
  // appears only when the pod itself is missing.
  return (pod.section ?? []).filter(filter).map((section) => (
    <PodSection key={section.key} sectionKey={section.key} style={sectionStyle}>
      {renderChildren(children, section)}
    </PodSection>
  ));
}
