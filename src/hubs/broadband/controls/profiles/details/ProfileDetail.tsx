import { groups } from 'config/copy/homeWifi/profiles';
import { PodImage } from 'content/media';
import { IconCTA } from 'design/buttons';
import { Pencil } from 'design/icons';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { StyleSheet, View } from 'react-native';
import { type DeviceProfile, getAvatarUriByIconType } from '../../../network/model';
import { useCorvNavigation } from '../../../network/opening';
import { AvatarImage } from '../../../network/status';
import { ProfileDetailSubtitle } from './ProfileDetailSubtitle';

type Props = { group: DeviceProfile; showEdit?: boolean };

function chooseBackdrop({ activeDowntime, isPaused }: DeviceProfile) {
  if (activeDowntime) return '.downtime';
  return isPaused ? '.paused' : '.default';
}

/**
 * Renders the header of a profile's page. Its background image shows whether the profile is paused
 * or in downtime.
 */
export function ProfileDetail({ group, showEdit = false }: Props) {
  const styles = useThemedStyles(createStyles);
  const { nav } = useCorvNavigation();
  const edit = () =>
    nav({
      screen: ScreenNames.CORV_EDIT_PROFILE_DETAILS_MODAL,
      params: { groupReference: group.reference },
    });

  return (
    <View style={[styles.header, group.activeDowntime && styles.night]}>
      <View style={StyleSheet.absoluteFill}>
        <PodImage mediaKey={chooseBackdrop(group)} caption="" style={styles.backdrop} />
      </View>
      <AvatarImage uri={getAvatarUriByIconType(group.icon.reference)} size={80} />
      <Text
        type="heading2"
        bold
        center
        accessibilityRole="header"
        aria-level={2}
        style={group.activeDowntime && styles.onDark}
        isPII
      >
        {group.displayName}
      </Text>
      <ProfileDetailSubtitle
        groupHasDevices={group.hasDevices}
        devicesConnected={group.connectedDevices}
        groupPaused={group.isPaused}
        isAnyAwake={group.isAnyAwake}
        activeSchedule={group.activeDowntime}
      />
      {showEdit && (
        <IconCTA
          icon={Pencil}
          size={22}
          state="iconPrimary"
          accessibilityLabel={groups.groupDetails.details.editButtonAccessibilityLabel}
          analyticsElement={elements.editProfile}
          onPress={edit}
          style={styles.edit}
        />
      )}
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  header: {
    alignItems: 'center',
    gap: spacing.s,
    paddingVertical: spacing.xl,
    paddingHorizontal: spacing.l,
  },
  // Keeps the white text readable until the background image has loaded.
  night: { backgroundColor: colors.grey80 },
  backdrop: { width: '100%', height: '100%' },
  onDark: { color: colors.white },
  edit: {
    position: 'absolute',
    top: spacing.m,
    right: spacing.m,
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: colors.white,
  },
}));
