import { mobile } from 'config/copy/mobile';
import { Pod } from 'content/pod';
import { BasicCarousel, CarouselHeader, CarouselType } from 'design/lists';
import { spacingScale, themed, useThemedStyles, useWindowSize } from 'design/theme';
import { useMemo } from 'react';
import { Platform, View } from 'react-native';
import type { Handset } from '../shared/Handset';
import { DeviceCard } from './DeviceCard';
import { getDeviceNames } from './getDeviceNames';

const texts = mobile.productDeviceCarousel;

/** Shows the phones that the customer has on a contract. */
export function DeviceCarousel({ items }: { items: readonly Handset[] }) {
  const styles = useThemedStyles(createStyles);
  const width = useWindowSize().width - 2 * spacingScale.l;
  const names = useMemo(() => getDeviceNames(items), [items]);
  if (items.length === 0) return null;

  return (
    <View accessibilityRole="toolbar" testID="mobile-device-carousel">
      <CarouselHeader
        header={items.length === 1 ? texts.yourDevice : texts.yourDevices}
        itemCount={items.length}
        carouselType={CarouselType.DEVICES}
      />
      <Pod podKey=".device.banner" alwaysRender>
        <BasicCarousel
          items={items}
          customKeyExtractor={({ id }) => id}
          renderItem={({ item, index }) => (
            <View
              style={[styles.card, index > 0 && styles.following, { width }]}
              testID="device-carousel-card-container"
            >
              <DeviceCard handset={item} analyticsName={names[index] ?? ''} />
            </View>
          )}
        />
      </Pod>
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  card: {
    marginTop: spacing.m,
    // Makes room for the card's shadow, which Android clips at the edge of the list.
    marginBottom: Platform.OS === 'android' ? spacing.l : 0,
  },
  following: { marginLeft: spacing.m },
}));
