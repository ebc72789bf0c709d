import { themed, useThemedStyles } from 'design/theme';
import { Animated, View } from 'react-native';

export type FillWidth = Animated.AnimatedInterpolation<string | number>;

type Props = { width: FillWidth; segmentIds: string[]; currentSegmentIndex: number };

/**
 * Shows a bar for each segment. Bars before the current segment are full, and those after it are
 * empty.
 */
export function StoryProgressBar({ width, segmentIds, currentSegmentIndex }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.bars}>
      {segmentIds.map((id, index) => (
        <View
          key={`progress-bar-${id}`}
          style={styles.track}
          testID={`story-progress-bar-${index}`}
        >
          {index < currentSegmentIndex && <View style={styles.fill} />}
          {index === currentSegmentIndex && <Animated.View style={[styles.fill, { width }]} />}
        </View>
      ))}
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  bars: { flexDirection: 'row', gap: spacing.xs, marginHorizontal: spacing.m },
  track: {
    flex: 1,
    height: 3,
    borderRadius: 1.5,
    overflow: 'hidden',
    backgroundColor: 'rgba(80, 80, 80, 0.5)',
  },
  fill: { height: '100%', backgroundColor: colors.white },
}));
