import { joinVIP } from 'config/copy/vip';
import { ModalWithHeader } from 'design/frames';
import { Section } from 'design/press';
import { BusyButton } from 'design/spinners';
import { themed, useThemedStyles } from 'design/theme';
import { elements, screens, sections } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import { useTrackedScreen } from 'telemetry/analytics/useTrackedScreen';
import { usePictures } from '../shared/usePictures';
import { getJoinSlides, slideMediaKeys } from './joinSlides';
import { TermsSentence } from './TermsSentence';
import { useJoinVip } from './useJoinVip';
import { VIPCarousel } from './VIPCarousel';

export function JoinVIP() {
  const styles = useThemedStyles(createStyles);
  const media = usePictures(slideMediaKeys);
  const join = useJoinVip();
  useTrackedScreen(screens.joinVIP);

  return (
    <ModalWithHeader
      title={joinVIP.title}
      isFirstScreen
      isLoading={media.isLoading}
      testID="join-vip-modal"
    >
      <VIPCarousel data={getJoinSlides(media.data)} testID="vip-carousel" />
      <View style={styles.foot}>
        <TermsSentence />
        <Section name={sections.findOutMore}>
          <BusyButton
            text={join.isChecking ? joinVIP.checking : joinVIP.button}
            isBusy={join.isPending}
            onPress={() => join.mutate()}
            analyticsElement={elements.joinVIP}
            testID="join-vip-modal-button"
          />
        </Section>
      </View>
    </ModalWithHeader>
  );
}

const createStyles = themed(({ spacing }) => ({
  foot: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    gap: spacing.m,
    padding: spacing.m,
    paddingBottom: spacing.l,
  },
}));
