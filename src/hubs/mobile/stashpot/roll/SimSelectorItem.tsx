import { Text } from 'design/text';
import { palette, themed, useTheme, useThemedStyles } from 'design/theme';
import { Animated, View } from 'react-native';
import { CircularProgressDial } from '../../shared/CircularProgressDial';
import { useReducibleAnimation } from './animations';
import type { SimSelectionState } from './rollStatus';

/** Text inside a ring grows up to this font scale. */
export const MAX_AMOUNT_SCALE = 1.2;

type Props = {
  simName: string;
  availableData: string;
  percentage: number;
  state: SimSelectionState;
  isSelected: boolean;
  itemWidth: number;
};

/**
 * Shows how much data a SIM has left. The selected SIM is larger, and the colour of its ring shows
 * the state of the roll.
 */
export function SimSelectorItem(props: Props) {
  const { simName, availableData, percentage, state, isSelected, itemWidth } = props;
  const { colors } = useTheme();
  const styles = useThemedStyles(createStyles);
  const size = useReducibleAnimation(isSelected ? 1 : 0, isSelected ? 500 : 700);
  const opacity = useReducibleAnimation(isSelected ? 1 : 0, isSelected ? 700 : 500);
  const scale = size.interpolate({ inputRange: [0, 1], outputRange: [0.9, 1] });
  const line = { center: true, maxFontSizeMultiplier: MAX_AMOUNT_SCALE };

  return (
    <Animated.View style={[styles.item, { transform: [{ scale }] }]}>
      <View style={[styles.middle, { width: itemWidth, height: itemWidth }]}>
        <Animated.View
          style={[styles.ring, styles[state], { borderRadius: itemWidth / 2, opacity }]}
          testID="selection-indicator"
        />
        <CircularProgressDial
          value={percentage}
          maxValue={100}
          circularProgressRadius={Math.floor(itemWidth * 0.425)}
          gradientStyle="mobilePrimaryInverted"
          inActiveStrokeColor={colors.grey10}
          backgroundColor={colors.white}
        >
          {/* Not larger for the selected SIM, because large text would then overlap the ring. */}
          <Text {...line} type="heading3">
            {availableData}
          </Text>
        </CircularProgressDial>
      </View>
      <Text {...line} type={isSelected ? 'heading3' : 'body2'} numberOfLines={2} isPII>
        {simName}
      </Text>
    </Animated.View>
  );
}

const createStyles = themed(({ spacing }) => ({
  item: { gap: spacing.xs, paddingTop: spacing.sm },
  middle: { alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', inset: 0, borderWidth: 3 },
  initial: {
    borderColor: palette.primaryMedium,
    backgroundColor: palette.translucent16PrimaryLight,
  },
  success: {
    borderColor: palette.positiveMedium,
    backgroundColor: palette.translucent48EnvironmentalDark,
  },
  failed: { borderColor: palette.negativeDark, backgroundColor: palette.translucent25NegativeDark },
}));
