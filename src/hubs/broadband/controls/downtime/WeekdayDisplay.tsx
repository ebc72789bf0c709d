import { downtime } from 'config/copy/homeWifi/downtime';
import type { Day } from 'core/gateway/schema';
import { Text } from 'design/text';
import { type TextVariant, themed, useThemedStyles } from 'design/theme';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Days } from '../../network/model';

type Props = {
  days: readonly Day[];
  textType?: TextVariant;
  containerStyle?: StyleProp<ViewStyle>;
  /** Applied to each day's box. */
  additionalStyle?: StyleProp<ViewStyle>;
};

// The fallback is for values that the platform might add later.
const getDayBox = (day: Day) => downtime.shortDays[day] ?? day.slice(0, 2);

/** Renders a box for each day, or a single box if the schedule runs every day. */
export function WeekdayDisplay({
  days,
  textType = 'body3',
  containerStyle,
  additionalStyle,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const boxes = new Days(days).hasEveryDayOfTheWeek ? [downtime.everyDay] : days.map(getDayBox);

  return (
    <View style={[styles.row, containerStyle]}>
      {boxes.map((text) => (
        <View key={text} style={[styles.box, additionalStyle]} testID="day-box">
          <Text type={textType} maxFontSizeMultiplier={1.8}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
}

const createStyles = themed(({ borders, colors, spacing }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 30,
    paddingVertical: spacing.xxs,
    paddingHorizontal: spacing.xs,
    borderWidth: 1,
    borderColor: colors.grey20,
    borderRadius: borders.borderRadius.regular,
  },
}));
