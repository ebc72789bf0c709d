import { SectionButton } from 'content/buttons';
import { PodSection, SectionText } from 'content/pod';
import { Info, ThemedIcon } from 'design/icons';
import { PressableWithAnalytics, Section } from 'design/press';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import { useManageDowntime } from '../useManageDowntime';

export const WarningType = { PAUSED: 'paused', UPCOMING_DOWNTIME: 'upcoming-downtime' } as const;

const warnings = {
  [WarningType.PAUSED]: { sectionKey: '.pausedDevice', testID: 'paused-device-warning' },
  [WarningType.UPCOMING_DOWNTIME]: {
    sectionKey: '.upcomingDowntimeWithTime',
    testID: 'upcoming-downtime-warning',
  },
};

type Props = { warningType: keyof typeof warnings; groupReference?: string };

/** Warns that a pause or downtime will keep the device off the Wi-Fi despite its priority. */
export function SelectDurationWarning({ warningType, groupReference }: Props) {
  const styles = useThemedStyles(createStyles);
  const manageDowntime = useManageDowntime(groupReference);

  return (
    <PodSection {...warnings[warningType]} role="status" style={styles.box}>
      <ThemedIcon Icon={Info} size={16} viewStyle={styles.icon} />
      <View style={styles.content}>
        <SectionText component="body" type="body2" />
        {warningType === WarningType.UPCOMING_DOWNTIME && (
          <SectionButton ctaKey="manageDowntimeSchedule">
            {({ text }) => (
              <Section name={sections.manageUpcomingDowntimeSchedule}>
                <PressableWithAnalytics
                  accessibilityRole="link"
                  analyticsElement={elements.manageDowntimeSchedule}
                  onPress={manageDowntime}
                  hitSlop={12}
                  opacity
                  testID="manage-downtime"
                >
                  <Text type="link">{text}</Text>
                </PressableWithAnalytics>
              </Section>
            )}
          </SectionButton>
        )}
      </View>
    </PodSection>
  );
}

const createStyles = themed(({ borders, colors, spacing }) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: spacing.s,
    padding: spacing.m,
    borderRadius: borders.borderRadius.regular,
    backgroundColor: colors.grey5,
  },
  icon: { marginTop: spacing.xs },
  content: { flex: 1, gap: spacing.s },
}));
