import { offline } from 'config/copy/errors';
import { Button } from 'design/buttons';
import { WifiOff } from 'design/icons';
import { LoadingSpinner } from 'design/spinners/LoadingSpinner';
import { Text } from 'design/text';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { ScrollView, View } from 'react-native';

type Props = {
  /** Without it, the warning shows a spinner, because the app retries by itself. */
  retryFunction?: () => void;
};

/** Rendered below the header of a screen that cannot load while offline. */
export function OfflineWarning({ retryFunction }: Props) {
  const { colors } = useTheme();
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.screen} testID="offline-warning">
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <View style={styles.message}>
          <WifiOff
            size={60}
            color={colors.grey70}
            viewStyle={styles.image}
            testID="offline-image"
          />
          <Text
            type="body1"
            accessibilityRole="alert"
            center
            style={styles.title}
            testID="offline-title"
          >
            {offline.title}
          </Text>
          <Text type="body2" center testID="offline-body">
            {offline.body}
          </Text>
        </View>
        {retryFunction ? (
          <Button
            text={offline.button}
            onPress={retryFunction}
            containerStyle={styles.button}
            testID="offline-button"
          />
        ) : (
          <LoadingSpinner animating />
        )}
      </ScrollView>
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  screen: { flex: 1, padding: spacing.l, backgroundColor: colors.grey10 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-between' },
  message: { alignItems: 'center' },
  image: { marginTop: spacing['4xl'], marginBottom: spacing.xl },
  title: { marginBottom: spacing.l },
  button: { width: '100%', marginTop: spacing.l, marginBottom: spacing.s },
}));
