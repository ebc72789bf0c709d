import { LoadingSpinner } from 'design/spinners';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { StyleSheet, View } from 'react-native';

export function ConsentLoadingOverlay() {
  const { colors } = useTheme();
  const styles = useThemedStyles(createStyles);
  return (
    <View style={[StyleSheet.absoluteFill, styles.loadingOverlay]} testID="consent-loading-overlay">
      <LoadingSpinner animating color={colors.white} />
    </View>
  );
}

const createStyles = themed(({ colors }) => ({
  loadingOverlay: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.translucentDark,
  },
}));
