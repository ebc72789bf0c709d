import { OutlinedTextInput } from 'design/inputs';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import { framed } from './framed';

type Props = { name: string; value: string; isUpdated: boolean; onChange(value: string): void };

export function SettingField({ name, value, isUpdated, onChange }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.setting}>
      <Text type="body1" center style={isUpdated && styles.updated}>
        {isUpdated ? `${name} (Updated)` : name}
      </Text>
      <OutlinedTextInput
        accessibilityLabel={name}
        value={value}
        placeholder={value}
        onChangeText={onChange}
        multiline
        autoCapitalize="none"
        autoCorrect={false}
      />
    </View>
  );
}

const createStyles = themed((theme) => ({
  setting: { ...framed(theme), gap: theme.spacing.s, paddingVertical: theme.spacing.m },
  updated: { color: theme.buttons.primary.background },
}));
