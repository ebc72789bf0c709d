import { useIsMotionReduced } from 'core/store/useIsMotionReduced';
import { type SpacingStep, spacingScale, themed, useThemedStyles } from 'design/theme';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AnimatedSubsection } from './AnimatedSubsection';
import { Section, type SectionProps } from './Section';

type Props = SectionProps & {
  marginTopSize?: SpacingStep;
  /** Adds the screen's margins on both sides. */
  showGutter?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Slides the section up when it scrolls into view. */
  isAnimated?: boolean;
};

export function StylableSection({
  marginTopSize = 'none',
  showGutter = false,
  style,
  testID,
  isAnimated = false,
  children,
  ...section
}: Props) {
  const styles = useThemedStyles(createStyles);
  const isMotionReduced = useIsMotionReduced();

  const content = (
    <Section {...section}>
      <View
        style={[showGutter && styles.gutter, { marginTop: spacingScale[marginTopSize] }, style]}
        testID={testID}
      >
        {children}
      </View>
    </Section>
  );
  if (!isAnimated || isMotionReduced) return content;
  // If the section fills the remaining height, the animated wrapper has to fill it too.
  const { flexGrow } = StyleSheet.flatten(style) ?? {};
  return <AnimatedSubsection style={!!flexGrow && { flexGrow }}>{content}</AnimatedSubsection>;
}

const createStyles = themed(({ spacing }) => ({ gutter: { marginHorizontal: spacing.l } }));
