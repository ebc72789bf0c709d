import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';

type Props = { title: string; description: string; isPII?: boolean };

export function DetailRow({ title, description, isPII = false }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View accessible style={styles.row}>
      <Text type="body2" bold>
        {title}
      </Text>
      <Text type="body2" isPII={isPII}>
        {description}
      </Text>
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({ row: { marginBottom: spacing.m } }));
