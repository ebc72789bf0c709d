import { downtime } from 'config/copy/homeWifi/downtime';
import type { Day } from 'core/gateway/schema';
import { Card } from 'design/cards';
import { ChevronRight, ThemedIcon } from 'design/icons';
import { labelOnPhones, Text, VisuallyHidden } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Days, type Schedule } from '../../network/model';
import { AvatarImage } from '../../network/status';
import { WeekdayDisplay } from './WeekdayDisplay';

export const Mode = { DEFAULT: 0, COMPACT: 1, SUMMARY: 2 } as const;

type Facts = {
  name: string;
  /** For example "20:00 - 08:00". */
  time: string;
  days: readonly Day[];
  /** True while the schedule is running. Screen readers announce this, but it is not visible. */
  active?: boolean;
};

type Props = Facts & {
  /** A reference from the table of schedule avatars. */
  icon?: string;
  mode?: (typeof Mode)[keyof typeof Mode];
  onPress?: () => void;
  disclosureIcon?: boolean;
  analyticsElement?: string;
  style?: StyleProp<ViewStyle>;
  outerStyle?: StyleProp<ViewStyle>;
};

export const getScheduleFacts = (schedule: Schedule): Facts => ({
  name: schedule.displayName,
  time: schedule.timePeriodAsString,
  days: schedule.days.values,
});

function getSpokenText({ name, time, days, active }: Facts) {
  const when = new Days(days).hasEveryDayOfTheWeek ? downtime.everyDay : days.join(',');
  const label = downtime.scheduleAccessibilityLabel(name, time.replace('-', 'to'), when);
  return active ? `${downtime.active} ${label}` : label;
}

/**
 * Renders one downtime schedule. The surrounding CMS page must include the content pod with the
 * avatars.
 */
export function ScheduleCard({
  icon,
  mode = Mode.DEFAULT,
  onPress,
  disclosureIcon = false,
  analyticsElement,
  style,
  outerStyle,
  ...facts
}: Props) {
  const styles = useThemedStyles(createStyles);
  if (mode === Mode.SUMMARY) return <ScheduleSummary {...facts} />;

  const isCompact = mode === Mode.COMPACT;
  return (
    <Card
      onPress={onPress}
      analyticsElement={analyticsElement}
      accessibilityRole={onPress && 'button'}
      accessibilityLabel={labelOnPhones(getSpokenText(facts))}
      shadow={!isCompact}
      noPadding
      style={[isCompact && styles.compactCard, outerStyle]}
      testID="schedule-card"
    >
      <View style={[styles.content, !isCompact && styles.row, style]}>
        <AvatarImage uri={icon} />
        <View style={styles.texts}>
          <Text type="body2" numberOfLines={2} maxFontSizeMultiplier={2} isPII>
            {facts.name}
          </Text>
          <Text type="body3" maxFontSizeMultiplier={2}>
            {facts.time}
          </Text>
          <WeekdayDisplay days={facts.days} containerStyle={styles.days} />
          {facts.active && <VisuallyHidden>{downtime.active}</VisuallyHidden>}
        </View>
        {onPress && disclosureIcon && (
          <ThemedIcon Icon={ChevronRight} size={24} testID="schedule-chevron" />
        )}
      </View>
    </Card>
  );
}

function ScheduleSummary({ name, time, days }: Facts) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.summary}>
      <Text type="body1" bold center isPII>
        {name}
      </Text>
      <Text type="screenSubHeading">{time}</Text>
      <WeekdayDisplay
        days={days}
        textType="body2"
        containerStyle={styles.centred}
        additionalStyle={styles.largeBox}
      />
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  compactCard: { marginBottom: spacing.s },
  content: { padding: spacing.m, gap: spacing.m },
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flexGrow: 1, flexShrink: 1 },
  days: { marginTop: spacing.s },
  summary: { alignItems: 'center', gap: spacing.s },
  centred: { justifyContent: 'center' },
  largeBox: { minWidth: 40, minHeight: 40 },
}));
