import { hubActivation } from 'config/copy/homeWifi/installation';
import { PodSection, SectionText } from 'content/pod';
import { Button } from 'design/buttons';
import { Clock, ThemedIcon, TickInDisc } from 'design/icons';
import { themed, useThemedStyles } from 'design/theme';
import { useCorvNavigation } from '../../network/opening';
import { useStopOfferingConnection } from '../useStopOfferingConnection';
import { ActivatedFrame } from './ActivatedFrame';

/**
 * Shown after a hub has replaced an earlier one of the same platform. The new hub copies the old
 * settings, so the customer has nothing left to do.
 */
export function RdkHubActivatedScreen() {
  const styles = useThemedStyles(createStyles);
  const { close } = useCorvNavigation();
  useStopOfferingConnection();

  return (
    <ActivatedFrame
      tick={TickInDisc}
      testID="rdk-activated-screen"
      buttons={<Button text={hubActivation.finish} onPress={close} testID="finish" />}
    >
      <PodSection sectionKey=".pod.section.previousWifiSettings" style={styles.note}>
        <ThemedIcon Icon={Clock} size={24} />
        <SectionText component="body" type="body2" style={styles.words} />
      </PodSection>
    </ActivatedFrame>
  );
}

const createStyles = themed(({ spacing }) => ({
  note: { flexDirection: 'row', alignSelf: 'center', gap: spacing.sm, width: '90%' },
  words: { flex: 1 },
}));
