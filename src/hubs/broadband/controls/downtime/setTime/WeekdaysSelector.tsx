import type { Day } from 'core/gateway/schema';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import { getArrayOfDaysFromStartDay } from '../../../network/model';
import { WeekdayCheckbox } from './WeekdayCheckbox';

type Props = {
  selectedWeekdays: readonly Day[];
  invalidDays: readonly Day[];
  onSelection(day: Day): void;
};

const mondayToSunday = getArrayOfDaysFromStartDay(1);

export function WeekdaysSelector({ selectedWeekdays, invalidDays, onSelection }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.week}>
      {mondayToSunday.map((day) => (
        <WeekdayCheckbox
          key={day}
          day={day}
          selected={selectedWeekdays.includes(day)}
          isInvalid={invalidDays.includes(day)}
          onSelection={onSelection}
        />
      ))}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  week: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
}));
