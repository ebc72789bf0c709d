import { components } from 'config/copy/components';
import { palette, themed, useThemedStyles } from 'design/theme';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ScreenCover } from './ScreenCover';

/** Blocks the screen and shows a spinner, for actions without a button that could show one. */
export function SpinnerOverlay({ isActive = false }: { isActive?: boolean }) {
  const styles = useThemedStyles(createStyles);
  if (!isActive) return null;

  return (
    <ScreenCover text={components.loading.accessibilityLabel} isTransparent>
      <View style={[StyleSheet.absoluteFill, styles.layer]} testID="spinner-overlay">
        <ActivityIndicator aria-hidden color={palette.black} size="large" />
      </View>
    </ScreenCover>
  );
}

const createStyles = themed(({ colors }) => ({
  layer: { justifyContent: 'center', backgroundColor: colors.translucentWhite },
}));
