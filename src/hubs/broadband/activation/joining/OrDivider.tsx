import { hubActivation } from 'config/copy/homeWifi/installation';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { Divider } from 'design/tiles';
import { View } from 'react-native';

/** Renders the word "or" between two ways to do the same thing. */
export function OrDivider() {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.row}>
      <Divider viewStyle={styles.rule} />
      <Text type="body2">{hubActivation.or}</Text>
      <Divider viewStyle={styles.rule} />
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m },
  rule: { flex: 1 },
}));
