import wifi from 'assets/icons/wifi.svg';
import { PodButton } from 'content/buttons';
import { PodImage } from 'content/media';
import { usePodContext } from 'content/pod';
import { createIcon, ThemedIcon } from 'design/icons';
import { Section } from 'design/press';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { useCorvNavigation } from '../../network/opening';
import { ButtonNote } from './ButtonNote';
import { JoiningFrame } from './JoiningFrame';

const Wifi = createIcon(wifi);

/**
 * Shown when the phone reports that it has joined the Wi-Fi. The customer checks the connection.
 */
export function ConfirmDeviceConnectionScreen() {
  const styles = useThemedStyles(createStyles);
  const { navigate } = useCorvNavigation();

  return (
    <JoiningFrame
      cmsKey={ScreenRegistry.CORV_HUB_ONBOARDING_CONFIRM_DEVICE_CONNECTION}
      buttons={
        <Section name="">
          <PodButton ctaKey=".next" />
          <ButtonNote ctaKey=".retry" style={styles.note} />
          <PodButton
            ctaKey=".retry"
            type="plain"
            onPress={() => navigate(ScreenNames.CORV_HUB_ONBOARDING_RETRY_DEVICE_CONNECTION)}
            testID="retry"
          />
        </Section>
      }
    >
      <PodImage mediaKey=".wifiIcon" />
      <BodyWithIcon />
    </JoiningFrame>
  );
}

function BodyWithIcon() {
  const styles = useThemedStyles(createStyles);
  const [before, ...after] = usePodContext().helpers.getText().body.split('{{icon}}');
  return (
    <Text type="body1" center style={styles.body}>
      {before}
      <ThemedIcon Icon={Wifi} size={24} viewStyle={styles.onLine} testID="wifi-icon" />
      {after.join('')}
    </Text>
  );
}

const createStyles = themed(({ spacing }) => ({
  body: { lineHeight: 32 },
  onLine: { transform: [{ translateY: 4 }] },
  note: { marginTop: spacing.m, marginHorizontal: spacing.s },
}));
