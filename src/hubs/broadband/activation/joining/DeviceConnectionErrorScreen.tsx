import { PodButton } from 'content/buttons';
import { PodText } from 'content/pod';
import { fullWidth } from 'design/buttons';
import { ScreenRegistry } from 'helpers/screens';
import { Warning } from '../views/Warning';
import { JoiningFrame } from './JoiningFrame';
import { OrDivider } from './OrDivider';
import { useJoinWifi } from './useJoinWifi';

/** Shown when the phone could not join the Wi-Fi. If a retry fails, a new error screen opens. */
export function DeviceConnectionErrorScreen() {
  const { join, isJoining, isLoading } = useJoinWifi({ openError: 'replace' });

  return (
    <JoiningFrame
      cmsKey={ScreenRegistry.CORV_HUB_ONBOARDING_DEVICE_CONNECTION_ERROR}
      isLoading={isLoading}
      buttons={<PodButton ctaKey="skip" type="plain" />}
    >
      <Warning textType="heading1" iconSize={36} />
      <PodButton
        ctaKey="retry"
        component="spinner"
        isActive={isJoining}
        onPress={join}
        containerStyle={fullWidth}
      />
      <PodText component="disclaimer" type="body2" center />
      <OrDivider />
      <PodButton ctaKey="manual" type="secondary" containerStyle={fullWidth} />
    </JoiningFrame>
  );
}
