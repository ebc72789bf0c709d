import { PodImage } from 'content/media';
import { Pod, PodText } from 'content/pod';
import { themed, useFontScale, useTheme, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import { Block } from '../pieces/Block';
import { PodBrandText } from '../pieces/Heading';
import { ShopButton } from '../pieces/ShopButton';
import { ReasonsToBuy } from './ReasonsToBuy';

/** Advertises the Wi-Fi pack, with its benefits and price. */
export function WifiAmpleTile() {
  const { spacing } = useTheme();
  const styles = useThemedStyles(createStyles);
  const scale = useFontScale();

  return (
    <Block podKey=".newWifiAmple" analyticsName={sections.wifiAmplePromo}>
      <View accessible accessibilityRole="header" aria-level={2}>
        <PodBrandText textType="display5" testID="new-wifi-ample-tile-heading" />
        <PodBrandText component="sub_heading" testID="new-wifi-ample-tile-sub-heading" />
      </View>
      <PodText component="body" type="body2" center />
      <PodImage mediaIndex={0} resizeMode="contain" aspectRatio={4 / 3} />
      <ReasonsToBuy testID="new-wifi-ample-rtbs" />
      <Pod podKey=".newWifiAmplePrice" style={styles.price}>
        <PodText component="sub_heading" type="body2" center />
        <View style={styles.amount}>
          <PodImage
            mediaIndex={0}
            resizeMode="contain"
            style={{ width: spacing['2xl'] * scale, height: spacing.xl * scale }}
          />
          <PodText component="heading" type="display5Offer" />
        </View>
        <PodText component="body" type="body2" center />
      </Pod>
      <ShopButton
        page={{ testID: 'explore-broadband-with-wifi-ample' }}
        analyticsElement={elements.exploreBroadbandWithWifiAmple}
        testID="wifi-ample-button-1"
      />
    </Block>
  );
}

const createStyles = themed(({ spacing }) => ({
  price: { gap: spacing.xs, marginTop: spacing.s },
  amount: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: spacing.s,
  },
}));
