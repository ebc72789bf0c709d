import circlePause from 'assets/icons/circle-pause.svg';
import circlePlay from 'assets/icons/circle-play.svg';
import { downtimeSchedules } from 'config/copy/homeWifi/downtime';
import { PodSection, SectionText } from 'content/pod';
import { createIcon, ThemedIcon } from 'design/icons';
import { ValidationText } from 'design/inputs';
import { themed, useThemedStyles } from 'design/theme';
import { DisplayModes, possibleHours, possibleMinutes, TimeSelect } from 'design/timeSelect';
import { elements } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import type { ScheduleTimesForm } from './useScheduleTimes';

const { pauseAt, resumeAt } = downtimeSchedules.setScreenTime.modalTimeSelect;

const rows = [
  {
    sectionKey: 'pause',
    field: 'pauseScheduleTime',
    Icon: createIcon(circlePause),
    modalText: pauseAt,
    analyticsElement: elements.pauseDowntime,
  },
  {
    sectionKey: 'resume',
    field: 'resumeScheduleTime',
    Icon: createIcon(circlePlay),
    modalText: resumeAt,
    analyticsElement: elements.resumeDowntime,
  },
] as const;

/** Renders the times at which the Wi-Fi pauses and resumes. */
export function TimeRange({ form: { values, errors, change } }: { form: ScheduleTimesForm }) {
  const styles = useThemedStyles(createStyles);
  // If both times are invalid, only the message of the second one is shown, because it explains
  // both.
  const explained = errors.resumeScheduleTime ? 'resumeScheduleTime' : 'pauseScheduleTime';

  return rows.map(({ sectionKey, field, Icon, ...selector }) => {
    const error = errors[field];
    return (
      <View key={field} testID={`${sectionKey}-row`}>
        <PodSection sectionKey={sectionKey} style={styles.row}>
          <ThemedIcon Icon={Icon} size={32} state={error ? 'error' : 'default'} />
          <SectionText
            component="sub_heading"
            type="body2"
            style={[styles.label, !!errors.resumeScheduleTime && styles.negative]}
          />
          <TimeSelect
            {...selector}
            {...{ possibleHours, possibleMinutes }}
            displayMode={DisplayModes.time}
            time={values[field]}
            isError={!!error}
            accessibilityLabel={selector.modalText.header}
            onFinished={(time) => change(field, time)}
            testID={`${sectionKey}-time`}
          />
        </PodSection>
        {field === explained && !!error && <ValidationText text={error} />}
      </View>
    );
  });
}

const createStyles = themed(({ colors, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  label: { flex: 1 },
  negative: { color: colors.negative },
}));
