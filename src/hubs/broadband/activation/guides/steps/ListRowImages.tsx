import { CachedImage, FAST_IMAGE_DEFAULT_ASPECT_RATIO } from 'design/images';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import type { HubOnboardingImage } from '../choices/RadioImage';

type Props = { images: readonly HubOnboardingImage[]; transparentizeLast: boolean };

/** Renders pictures with captions, two in each row. */
export function ListRowImages({ images, transparentizeLast }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.rows}>
      {images.map(({ key, source, altText }, index) => (
        <View key={key} style={styles.cell} testID={`${altText}-image-container`}>
          <CachedImage
            source={{ uri: source }}
            aspectRatio={FAST_IMAGE_DEFAULT_ASPECT_RATIO}
            resizeMode="contain"
            style={transparentizeLast && index === images.length - 1 && styles.faint}
            testID={`${altText}-image`}
          />
          <Text type="body2" center>
            {altText}
          </Text>
        </View>
      ))}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  rows: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -spacing.s },
  cell: { width: '50%', gap: spacing.s, padding: spacing.s },
  faint: { opacity: 0.4 },
}));
