import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { StyleSheet, View } from 'react-native';
import { loadingDots } from './loadingDots';
import { VectorAnimation, type VectorDocument } from './VectorAnimation';

type Props = { text: string; source?: VectorDocument };

/** Covers its parent view until the content has loaded. */
export function LoadingAnimation({ text, source = loadingDots }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={[StyleSheet.absoluteFill, styles.cover]}>
      <VectorAnimation source={source} style={styles.animation} testID="loading-animation" />
      <Text type="body2Secondary" bold center style={styles.text} testID="loading-animation-text">
        {text}
      </Text>
    </View>
  );
}

const createStyles = themed(({ colors }) => ({
  cover: {
    zIndex: 2,
    elevation: 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.mainBackground,
  },
  animation: { width: 200, height: 200, marginTop: -200 },
  text: { color: colors.mainForeground },
}));
