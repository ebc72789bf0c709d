import { Image, type ImageStyle } from 'expo-image';
import { useDeferredValue } from 'react';
import { Platform, type StyleProp, StyleSheet } from 'react-native';

type Props = { hash: string; style?: StyleProp<ImageStyle>; testID?: string };

/** Fills its parent with the blurred preview of a picture. */
export function Blur({ hash, style, testID }: Props) {
  // Browsers calculate the preview in JavaScript, which must not delay the screen's first render.
  const isAfterFirstRender = useDeferredValue(true, Platform.OS !== 'web');
  if (!isAfterFirstRender) return null;

  return (
    <Image
      placeholder={{ blurhash: hash }}
      placeholderContentFit="cover"
      accessibilityLabel=""
      style={[style, styles.preview]}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({
  // Browsers drop a click if the pressed element disappears before the mouse button is released, and
  // the preview disappears as soon as the picture has loaded.
  preview: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
