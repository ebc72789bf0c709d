import { setAccessibilityFocus } from 'design/focus';
import { type GradientName, themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Platform, View } from 'react-native';
import { describeTab } from './describeTab';
import { moveByArrows, tabStop } from './moveByArrows';
import { orFirst } from './orFirst';
import { SegmentTab, type TabStyle } from './SegmentTab';

export type Segment = {
  key: string;
  headingText: string;
  /** Rendered below the tabs while the segment is selected. */
  segmentView: ReactNode;
  gradientStyle?: GradientName;
  analyticsElement?: string;
  testID?: string;
};

type Props = {
  segments: readonly Segment[];
  initialIndex?: number;
  tabStyle?: TabStyle;
  /** Stacks the tabs if the user's text is large. */
  useFontScaling?: boolean;
  onSelectionChanged?: (index: number) => void;
  /** Rendered after the tabs. */
  additionalComponent?: ReactNode;
  /** Places `additionalComponent` right after the tabs instead of at the far edge. */
  isCompact?: boolean;
  /** Set this on pages without margins, so that stacked tabs get margins of their own. */
  isFullPage?: boolean;
};

/** Renders tabs, and the view of the selected tab below them. */
export function SegmentedControl({
  segments,
  initialIndex = 0,
  tabStyle = 'default',
  useFontScaling = false,
  onSelectionChanged,
  additionalComponent,
  isCompact = false,
  isFullPage = false,
}: Props) {
  const isStacked = useIsFontScaled('extraLarge') && useFontScaling;
  const styles = useThemedStyles(createStyles);
  const selectedTab = useRef<View>(null);

  const [chosen, choose] = useState(orFirst(initialIndex, segments));
  const selected = orFirst(chosen, segments);

  // biome-ignore lint/correctness/useExhaustiveDependencies: moves the focus whenever the selection changes
  useEffect(() => {
    // Browsers already focus a pressed tab, and opening the page must not move the focus.
    if (Platform.OS !== 'web') setAccessibilityFocus(selectedTab);
  }, [selected]);

  return (
    <View style={styles.control}>
      <View style={styles.row}>
        <View
          {...moveByArrows}
          accessibilityRole="tablist"
          style={[
            styles.tabs,
            isCompact ? styles.compact : styles.wide,
            isStacked && styles.stacked,
            isStacked && isFullPage && styles.margins,
          ]}
        >
          {segments.map(({ key, headingText, segmentView: _, ...segment }, index) => {
            const isSelected = index === selected;
            const select = () => {
              choose(index);
              onSelectionChanged?.(index);
            };
            return (
              <SegmentTab
                key={key}
                {...segment}
                {...tabStop(isSelected)}
                {...describeTab(Platform.OS, {
                  heading: headingText,
                  position: index + 1,
                  count: segments.length,
                  isSelected,
                })}
                ref={isSelected ? selectedTab : undefined}
                heading={headingText}
                textType={segments.length > 3 ? 'body2' : 'body1'}
                tabStyle={tabStyle}
                isStacked={isStacked}
                isSelected={isSelected}
                onPress={isSelected ? undefined : select}
              />
            );
          })}
        </View>
        {additionalComponent}
      </View>
      {segments[selected]?.segmentView}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  control: { marginVertical: spacing.s },
  row: { flexDirection: 'row', marginBottom: spacing.s },
  tabs: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.s },
  wide: { flex: 1 },
  compact: { flexShrink: 1 },
  margins: { marginHorizontal: spacing.l },
  stacked: { flexDirection: 'column', alignItems: 'flex-start', rowGap: spacing.s },
}));
