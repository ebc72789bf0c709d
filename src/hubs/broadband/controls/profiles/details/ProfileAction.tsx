import { PodButton } from 'content/buttons';
import { usePodContext } from 'content/pod';
import { themed, useThemedStyles } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { View } from 'react-native';
import type { Profile } from '../../../network/model';
import { useCorvNavigation } from '../../../network/opening';
import { useWakeProfile } from './useWakeProfile';

const WAKE_UP_ALERT = 'corv.groupDetail.screen.alert.wakeUpDevicesAlert';

/** Renders the button that pauses or wakes all devices of a profile. */
export function ProfileAction({ profile }: { profile: Profile }) {
  const styles = useThemedStyles(createStyles);
  const { nav } = useCorvNavigation();
  const { getAlert } = usePodContext().helpers;
  const { wake, isWaking } = useWakeProfile(profile);
  const isPaused = profile.isPausedOrDowntime;
  const pause = () =>
    nav({
      screen: ScreenNames.CORV_PAUSE_PROFILE_SCREEN,
      params: { groupReference: profile.reference },
    });

  return (
    <View style={styles.place}>
      {/* One button for both actions, so that it keeps the focus when they change. */}
      <PodButton
        ctaKey={isPaused ? '.wakeUp' : '.pauseAllDevices'}
        component="spinner"
        isActive={isPaused && isWaking}
        analyticsElement={isPaused ? elements.wakeProfile : elements.pauseProfile}
        onPress={isPaused ? () => getAlert(WAKE_UP_ALERT, wake) : pause}
      />
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  // The button adds its own margin to this one.
  place: { marginTop: spacing.m, marginHorizontal: spacing.m },
}));
