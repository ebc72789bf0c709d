import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import type { Schedule } from '../../../network/model';
import { Mode } from '../../profiles/details/DisplayDowntime';
import { getScheduleFacts, ScheduleCard } from '../ScheduleCard';

type Props = { schedules: readonly Schedule[]; mode?: (typeof Mode)[keyof typeof Mode] };

export function OverlappingSchedulesList({ schedules, mode = Mode.STANDARD }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View testID="overlapping-schedules">
      {schedules.map((schedule) => (
        <ScheduleCard
          key={schedule.reference}
          {...getScheduleFacts(schedule)}
          icon={mode === Mode.STANDARD ? schedule.getIconURL() : undefined}
          outerStyle={styles.card}
        />
      ))}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({ card: { marginBottom: spacing.m } }));
