import type { ContentSection } from 'core/content';
import { Button } from 'design/buttons';
import { Info, ThemedIcon } from 'design/icons';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import {
  LinearESim,
  LinearSettings,
  LinearSimCard,
  LinearSwitchCircle,
  Wps,
} from '../shared/icons';

const icons = new Map([
  ['plan-and-data-settings', LinearSettings],
  ['number-switching', LinearSwitchCircle],
  ['replace-convert-or-activate-sim', LinearSimCard],
  ['manage-roaming', Wps],
  ['esim-install-help', LinearESim],
]);

type Props = { section: ContentSection; onPress(url: string): void };

export function SettingsCard({ section, onPress }: Props) {
  const styles = useThemedStyles(createStyles);
  const cta = section.cta?.[0];

  return (
    <View style={styles.card} testID="setting-card-dial">
      <ThemedIcon Icon={icons.get(section.key) ?? Info} size={32} viewStyle={styles.icon} />
      <Text type="heading2" center>
        {section.title}
      </Text>
      <Text type="body2" center>
        {section.body_text}
      </Text>
      {!!cta?.text && (
        <Button
          type="plain"
          text={cta.text}
          onPress={() => onPress(cta.url ?? '')}
          testID="settings-card-button"
        />
      )}
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  card: {
    gap: spacing.s,
    marginBottom: spacing.m,
    padding: spacing.m,
    borderRadius: 5,
    backgroundColor: colors.grey10,
  },
  icon: { alignSelf: 'center' },
}));
