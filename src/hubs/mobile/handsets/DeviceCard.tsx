import { useNavigation } from '@react-navigation/native';
import HandsetPicture from 'assets/images/mobile-default.svg';
import { mobile } from 'config/copy/mobile';
import { environmentUrl } from 'config/urls';
import { usePodContext } from 'content/pod';
import { Card } from 'design/cards';
import type { CarouselItem } from 'design/lists';
import { Text } from 'design/text';
import { themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { formatStringForAdobeAnalytics } from 'helpers/formatStringForAdobeAnalytics';
import { ScreenNames } from 'helpers/screens';
import { View } from 'react-native';
import type { Handset } from '../shared/Handset';
import { CardBanner } from './CardBanner';

const texts = mobile.productDeviceCarousel;

const pages = {
  device: {
    ctaKey: '.yourDevices',
    defaultPath: texts.yourDevicesUrl,
    title: texts.devicePageTitle,
    testID: 'product-device-carousel-data-modal',
  },
  swap: {
    ctaKey: '.yourDevices.swap.id',
    defaultPath: texts.bannerSwapUrl,
    title: texts.yourDevices,
    testID: 'product-device-carousel-swap-device-modal',
  },
};

type Props = { handset: CarouselItem<Handset>; analyticsName: string };

/** Renders one handset. Must be inside the pod that contains the banner and the URLs. */
export function DeviceCard({ handset, analyticsName }: Props) {
  const styles = useThemedStyles(createStyles);
  const isTextLarge = useIsFontScaled();
  const { navigate } = useNavigation();
  const { getCta, getText, getMediaUrlByIndex } = usePodContext().helpers;
  const { heading } = getText();

  function open(name: keyof typeof pages) {
    const { ctaKey, defaultPath, ...page } = pages[name];
    const path = getCta(ctaKey)?.url ?? defaultPath;
    const url = environmentUrl(path, { index: handset.index, ID: handset.id });
    navigate(ScreenNames.WEB_VIEW_MODAL, { ...page, url });
  }

  return (
    <Card
      gradientStyle="mobilePrimaryGradient"
      accessibilityRole="button"
      accessibilityHint={handset.accessibilityHint}
      analyticsElement={`your-device-${formatStringForAdobeAnalytics(analyticsName)}`}
      onPress={() => open('device')}
      showFooter={!!handset.swapEligible}
      footer={
        !!heading && (
          <CardBanner
            text={heading}
            iconUrl={getMediaUrlByIndex(0)}
            analyticsElement="swap-banner"
            onPress={() => open('swap')}
            testID="swap-mobile"
          />
        )
      }
      testID="device-carousel-card"
    >
      <View style={styles.row}>
        <Text
          type="body1"
          style={[styles.name, !isTextLarge && styles.limitedName]}
          testID="device-card-display-name"
        >
          {handset.displayName}
        </Text>
        <View testID="device-carousel-card-gradient">
          <HandsetPicture width={75} height={88} />
        </View>
      </View>
    </Card>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s,
  },
  name: { flexShrink: 1 },
  // Not for large text, which would break in the middle of a word on narrow phones.
  limitedName: { maxWidth: '55%' },
}));
