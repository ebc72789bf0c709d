import { PodButton } from 'content/buttons';
import { PodImage } from 'content/media';
import { PodText } from 'content/pod';
import { fullWidth } from 'design/buttons';
import { Section } from 'design/press';
import { ScreenRegistry } from 'helpers/screens';
import { Figure } from '../views/Figure';
import { ButtonNote } from './ButtonNote';
import { JoiningFrame } from './JoiningFrame';
import { OrDivider } from './OrDivider';
import { useJoinWifi } from './useJoinWifi';

/** Offers to try again, or to scan the card from the hub's box. */
export function RetryDeviceConnectionScreen() {
  const { join, isJoining, isLoading } = useJoinWifi({ openError: 'replace' });

  return (
    <JoiningFrame
      cmsKey={ScreenRegistry.CORV_HUB_ONBOARDING_RETRY_DEVICE_CONNECTION}
      isLoading={isLoading}
      buttons={
        <Section name="">
          <PodButton ctaKey=".skip" type="plain" testID="skip" />
        </Section>
      }
    >
      <PodImage mediaKey=".image.connectToWifi" />
      <PodButton
        ctaKey=".retry"
        component="spinner"
        isActive={isJoining}
        onPress={join}
        containerStyle={fullWidth}
        testID="retry"
      />
      <ButtonNote ctaKey=".retry" />
      <OrDivider />
      <Figure mediaKey="corv.featureOnboardingWifi.modal.qrCard" height={180} />
      <PodText component="body" type="body2" center style={{ lineHeight: 32 }} />
    </JoiningFrame>
  );
}
