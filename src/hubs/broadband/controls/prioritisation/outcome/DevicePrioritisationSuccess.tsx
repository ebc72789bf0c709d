import { devicePrioritisation } from 'config/copy/homeWifi/pause';
import { CmsModal } from 'content/frames';
import { PodImage } from 'content/media';
import { Pod } from 'content/pod';
import { parseISO } from 'date-fns/parseISO';
import { ThemedIcon, TickInDisc } from 'design/icons';
import { themed, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { useMemo } from 'react';
import { View } from 'react-native';
import { getCurrentPrioritisedUntilTime } from '../../../network/model';
import type { WithParams } from '../params';
import { CloseButton } from './CloseButton';
import { OutcomeMessage } from './OutcomeMessage';

type Params = {
  deviceName?: string;
  prioritisedUntil?: string;
  isExtendingPrioritisation?: boolean;
};

const started = {
  entry: ScreenRegistry.CORV_DEVICE_PRIORITISED_SUCCESSFULLY,
  podKey: '.success.pod',
  section: sections.successfulDevicePrioritisation,
};
const extended = {
  entry: ScreenRegistry.CORV_PRIORITISATION_EXTENDED_SUCCESSFULLY,
  podKey: '.extendSuccess.pod',
  section: sections.prioritisationExtendedSuccessfully,
};

/** Confirms which device is prioritised, and until when. */
export function DevicePrioritisationSuccess({ route }: WithParams<Params>) {
  const { deviceName, prioritisedUntil = '', isExtendingPrioritisation } = route.params ?? {};
  const { entry, podKey, section } = isExtendingPrioritisation ? extended : started;
  const styles = useThemedStyles(createStyles);

  const prioritisedDeviceName = deviceName || devicePrioritisation.deviceNameFallback;
  const prioritisedUntilTime = useMemo(
    () => getCurrentPrioritisedUntilTime(parseISO(prioritisedUntil)),
    [prioritisedUntil],
  );

  return (
    <CmsModal cmsKey={entry} isFirstScreen>
      <Pod
        podKey={podKey}
        fieldData={{ prioritisedDeviceName, prioritisedUntilTime }}
        style={styles.column}
        testID="prioritised-success-screen"
      >
        <View style={styles.message}>
          <ThemedIcon Icon={TickInDisc} size={36} testID="tick-icon" />
          <OutcomeMessage headingType="heading1" testID="device-prioritised" />
        </View>
        <PodImage
          mediaKey={`${entry.cmsKey}${started.podKey}.image`}
          resizeMode="contain"
          style={styles.picture}
        />
        <CloseButton ctaKey=".close" section={section} testID="prioritisation-success-close-cta" />
      </Pod>
    </CmsModal>
  );
}

const createStyles = themed(({ spacing }) => ({
  column: { flexGrow: 1, justifyContent: 'space-between', gap: spacing.l, padding: spacing.l },
  message: { alignItems: 'center', gap: spacing.sm },
  picture: { width: '100%', height: 300 },
}));
