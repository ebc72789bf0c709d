import { CachedImage } from 'design/images';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';

export function AdditionalInformation({ iconURL, text }: { iconURL?: string; text?: string }) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        {!!iconURL && <CachedImage source={{ uri: iconURL }} style={styles.picture} />}
      </View>
      <Text type="body3" style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.s },
  icon: { width: 12, marginTop: spacing.xs },
  picture: { width: 12, height: 12 },
  text: { flex: 1 },
}));
