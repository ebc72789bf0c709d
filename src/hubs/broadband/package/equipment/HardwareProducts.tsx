import { CachedImage, FAST_IMAGE_DEFAULT_ASPECT_RATIO } from 'design/images';
import { Text } from 'design/text';
import { themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import type { EquipmentItem } from './equipmentEntries';

type Props = { heading: string; products: readonly EquipmentItem[] };

export function HardwareProducts({ heading, products }: Props) {
  const styles = useThemedStyles(createStyles);
  const isStacked = useIsFontScaled('extraLarge');
  if (products.length === 0) return null;

  return (
    <View style={styles.list}>
      <Text type="display6" accessibilityRole="header" aria-level={2}>
        {heading}
      </Text>
      {products.map(({ title, image }, position) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: two identical pods differ only in their position
          key={position}
          style={[styles.item, !isStacked && styles.row]}
          testID={`hardware-product-${title}`}
        >
          <CachedImage
            source={{ uri: image.url }}
            caption={image.caption}
            aspectRatio={FAST_IMAGE_DEFAULT_ASPECT_RATIO}
            style={isStacked ? styles.smallPicture : styles.picture}
          />
          <Text type="screenSubHeading" style={!isStacked && styles.title}>
            {title}
          </Text>
        </View>
      ))}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  list: { marginTop: spacing.xl },
  item: { marginTop: spacing.m, gap: spacing.s },
  row: { flexDirection: 'row', alignItems: 'center' },
  picture: { flex: 4 },
  smallPicture: { width: '30%' },
  title: { flex: 6 },
}));
