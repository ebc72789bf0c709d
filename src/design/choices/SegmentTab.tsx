import { LinearGradient } from 'design/gradient';
import { PressableWithAnalytics, type PressableWithAnalyticsProps } from 'design/press';
import { Text } from 'design/text';
import {
  type GradientName,
  gradients,
  leftToRight,
  type TextVariant,
  themed,
  useIsFontScaled,
  useTheme,
  useThemedStyles,
} from 'design/theme';

export const TabStyles = { Default: 'default', LeftAligned: 'leftAligned' } as const;

export type TabStyle = (typeof TabStyles)[keyof typeof TabStyles];

type Props = Omit<PressableWithAnalyticsProps, 'style' | 'children'> & {
  heading: string;
  textType: TextVariant;
  tabStyle: TabStyle;
  isStacked: boolean;
  isSelected: boolean;
  /** Colours of the line under the selected tab. Defaults to the primary colour. */
  gradientStyle?: GradientName;
};

export function SegmentTab({
  heading,
  textType,
  tabStyle,
  isStacked,
  isSelected,
  gradientStyle,
  ...pressable
}: Props) {
  const { background } = useTheme().buttons.primary;
  const isTextLarge = useIsFontScaled('extraLarge');
  const styles = useThemedStyles(createStyles);

  return (
    <PressableWithAnalytics
      {...pressable}
      accessibilityRole="tab"
      style={!isStacked && styles[tabStyle]}
    >
      <Text type={textType} style={[styles.heading, isTextLarge && styles.largeHeading]}>
        {heading}
      </Text>
      {isSelected && (
        <LinearGradient
          colors={gradientStyle ? gradients[gradientStyle] : [background, background]}
          {...leftToRight}
          style={[
            styles.marker,
            isTextLarge && styles.largeMarker,
            { width: tabStyle === TabStyles.Default ? '75%' : '110%' },
          ]}
        />
      )}
    </PressableWithAnalytics>
  );
}

const createStyles = themed(({ spacing, underscore }) => ({
  // Without `minWidth`, browsers break words to keep all tabs equally wide.
  default: { flexGrow: 1, flexBasis: 0, minWidth: 'auto' },
  leftAligned: { paddingHorizontal: spacing.s },
  heading: { marginBottom: spacing.s, textAlign: 'center' },
  largeHeading: { textAlign: 'left' },
  marker: { alignSelf: 'center', height: underscore.height },
  largeMarker: { alignSelf: 'flex-start' },
}));
