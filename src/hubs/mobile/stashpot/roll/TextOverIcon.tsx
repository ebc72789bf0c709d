import { CachedImage } from 'design/images';
import { labelOnPhones, Text } from 'design/text';
import { palette, themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';

type Props = {
  imageUri: string;
  overlayText: string;
  subOverlayText: string;
  accessibilityLabel: string;
};

/** Renders two lines of white text on a picture. */
export function TextOverIcon({ imageUri, overlayText, subOverlayText, accessibilityLabel }: Props) {
  const styles = useThemedStyles(createStyles);
  const line = { center: true, maxFontSizeMultiplier: 1.5, style: styles.text };

  return (
    <View style={styles.box}>
      <View style={styles.backdrop} />
      <CachedImage
        source={{ uri: imageUri }}
        resizeMode="contain"
        style={styles.image}
        fallbackStyles={styles.noPicture}
      />
      <View
        accessible
        accessibilityLabel={labelOnPhones(accessibilityLabel)}
        style={styles.overlay}
      >
        <Text {...line} type="heading3" testID="overlay-text">
          {overlayText}
        </Text>
        <Text {...line} type="body2" testID="sub-overlay-text">
          {subOverlayText}
        </Text>
      </View>
    </View>
  );
}

const createStyles = themed(({ colors }) => ({
  box: { alignSelf: 'center', alignItems: 'center' },
  // A dark background that keeps the white text readable while the picture is loading, or if there
  // is no picture.
  backdrop: {
    position: 'absolute',
    top: 50,
    width: 108,
    height: 80,
    borderRadius: 40,
    backgroundColor: palette.purpleDark,
  },
  noPicture: { opacity: 0 },
  image: { width: 154, height: 144 },
  overlay: { position: 'absolute', inset: 0, top: 28, justifyContent: 'center' },
  text: { color: colors.white },
}));
