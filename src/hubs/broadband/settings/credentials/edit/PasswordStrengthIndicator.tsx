import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { Text } from 'design/text';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { memo } from 'helpers/memo';
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { checkPasswordStrength, PasswordStrength } from './checkPasswordStrength';

type Props = { password?: string; style?: StyleProp<ViewStyle> };

const texts = wifiSettings.manageWifi.form;

const levelColors = {
  [PasswordStrength.INVALID]: 'passwordWeak',
  [PasswordStrength.WEAK]: 'passwordWeak',
  [PasswordStrength.FAIR]: 'passwordMedium',
  [PasswordStrength.GOOD]: 'passwordStrong',
  [PasswordStrength.STRONG]: 'passwordStrong',
} as const;

const bars = ['one', 'two', 'three', 'four'];

export const PasswordStrengthIndicator = memo(({ password, style }: Props) => {
  const styles = useThemedStyles(createStyles);
  const level = checkPasswordStrength(password);
  const color = useTheme().colors[levelColors[level]];

  return (
    <View>
      <View style={[styles.bars, style]}>
        {bars.map((name, index) => (
          <StrengthBar
            key={name}
            color={index < level ? color : undefined}
            testID={`pw-strength-bar-${name}`}
          />
        ))}
      </View>
      <View accessible aria-live="polite" style={styles.words}>
        <Text type="body2">{texts.passwordStrengthTitle}</Text>
        <Text type="body2" style={[styles.label, { color }]} testID="pw-strength-label">
          {texts.passwordStrength[level]}
        </Text>
      </View>
    </View>
  );
});

function StrengthBar({ color, testID }: { color?: ColorValue; testID: string }) {
  const styles = useThemedStyles(createStyles);
  return (
    <View
      style={[styles.bar, !!color && { backgroundColor: color, borderColor: color }]}
      testID={testID}
    />
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  bars: { flexDirection: 'row', gap: spacing.xs },
  bar: {
    flex: 1,
    height: 6,
    margin: 1,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: colors.grey20,
    backgroundColor: colors.grey20,
  },
  // If the label does not fit beside the title, the whole label moves to the next line.
  words: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.xs, marginTop: spacing.m },
  // Without `flexGrow`, because phones never wrap the only child that both grows and shrinks.
  label: { flexShrink: 1 },
}));
