import { PodSection, SectionText } from 'content/pod';
import { useNow } from 'core/loading/useNow';
import { themed, useThemedStyles } from 'design/theme';
import { Divider } from 'design/tiles';
import { getCurrentPrioritisedUntilTime } from '../../../network/model';
import { getPrioritiseUntilTime, getStartOfAddedTime } from '../durations';

type Props = {
  deviceName: string;
  /** In hours. 0 until the customer has chosen a duration. */
  prioritisationDuration: number;
  /** When the current priority ends, if it is being extended. */
  currentPrioritisation?: string;
};

/** Shows when the priority would end if the customer confirmed now. */
export function DevicePrioritisationSummary({
  deviceName,
  prioritisationDuration,
  currentPrioritisation,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const now = useNow(1000);
  const base = getStartOfAddedTime(currentPrioritisation, now);

  return (
    <PodSection
      sectionKey={prioritisationDuration > 0 ? '.summary' : '.durationNotSelectedSummary'}
      fieldData={{
        prioritisedDevice: deviceName,
        currentPrioritisation: getCurrentPrioritisedUntilTime(base, now),
        prioritisedUntilTime: getPrioritiseUntilTime(base, prioritisationDuration, now),
      }}
      style={styles.box}
    >
      <SectionText component="heading" type="heading3" />
      <Divider />
      <SectionText component="body" type="body2" isPII testID="prioritised-until" />
    </PodSection>
  );
}

const createStyles = themed(({ borders, colors, spacing }) => ({
  box: {
    ...borders.default,
    gap: spacing.sm,
    marginHorizontal: spacing.s,
    marginBottom: spacing.s,
    padding: spacing.m,
    borderColor: colors.grey10,
    backgroundColor: colors.grey2,
  },
}));
