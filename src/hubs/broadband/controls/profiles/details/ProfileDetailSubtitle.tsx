import alarmClock from 'assets/icons/alarm-clock.svg';
import pause from 'assets/icons/circle-pause.svg';
import devices from 'assets/icons/monitor-smartphone.svg';
import { groups } from 'config/copy/homeWifi/profiles';
import { createIcon, type IconDrawing, ThemedIcon } from 'design/icons';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import { describeDowntime, type Schedule } from '../../../network/model';

type Props = {
  groupHasDevices: boolean;
  devicesConnected: number;
  groupPaused: boolean;
  isAnyAwake?: boolean;
  activeSchedule?: Schedule;
};

type Subtitle = { text: string; icon?: IconDrawing; isOnDark?: boolean };

const texts = groups.groupDetails.details;
const Reminder = createIcon(alarmClock);
const Pause = createIcon(pause);
const DevicesGroup = createIcon(devices);

/** Returns the text and icon for the profile's status. The first match wins. */
function getGroupSubtitle(group: Props): Subtitle {
  if (group.activeSchedule) {
    return { text: describeDowntime(group.activeSchedule), icon: Reminder, isOnDark: true };
  }
  if (group.groupPaused) return { text: texts.paused(group.isAnyAwake), icon: Pause };
  if (!group.groupHasDevices) return { text: texts.noAssignedDevices };
  return { text: texts.devicesConnected(group.devicesConnected), icon: DevicesGroup };
}

/**
 * Renders a profile's status in one line. The text is white during downtime, because the background
 * is dark then.
 */
export function ProfileDetailSubtitle(group: Props) {
  const styles = useThemedStyles(createStyles);
  const { text, icon, isOnDark } = getGroupSubtitle(group);

  return (
    <View style={styles.line}>
      {icon && <ThemedIcon Icon={icon} size={24} state={isOnDark ? 'white' : 'default'} />}
      <Text
        type="screenSubHeading"
        maxFontSizeMultiplier={2}
        style={[styles.text, isOnDark && styles.onDark]}
        isPII
        testID="profile-subtitle"
      >
        {text}
      </Text>
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.s },
  text: { flexShrink: 1 },
  onDark: { color: colors.white },
}));
