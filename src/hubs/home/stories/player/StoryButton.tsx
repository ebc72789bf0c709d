import type { IconDrawing } from 'design/icons';
import { PressableWithAnalytics, type PressableWithAnalyticsProps } from 'design/press';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import { shade } from './storyStyles';

type Props = Pick<
  PressableWithAnalyticsProps,
  'onPress' | 'accessibilityLabel' | 'analyticsElement' | 'testID'
> & { Icon: IconDrawing; size?: number; iconTestID?: string };

/** A white icon on a small dark square. The area that can be pressed is larger than the square. */
export function StoryButton({ Icon, size = 16, iconTestID, ...pressable }: Props) {
  const { accessibility, colors } = useTheme();
  const styles = useThemedStyles(createStyles);
  return (
    <PressableWithAnalytics {...pressable} opacity style={accessibility.touchableArea}>
      <View style={styles.square}>
        <Icon size={size} color={colors.white} testID={iconTestID} />
      </View>
    </PressableWithAnalytics>
  );
}

const createStyles = themed(({ spacing }) => ({
  square: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: spacing.s,
    backgroundColor: shade,
  },
}));
