import { privacy } from 'config/copy/privacy';
import { ToggleTrack } from 'design/choices/ToggleTrack';
import { PressableWithAnalytics } from 'design/press';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import type { Purpose } from './purposes';

type Props = { purpose: Purpose; isAllowed: boolean; onPress: () => void };

export function PurposeSwitch({ purpose, isAllowed, onPress }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.purpose}>
      <PressableWithAnalytics
        accessibilityRole="switch"
        accessibilityState={{ checked: isAllowed }}
        onPress={onPress}
        style={styles.switch}
      >
        <Text type="heading3" style={styles.title}>
          {purpose.title}
        </Text>
        <ToggleTrack value={isAllowed} />
      </PressableWithAnalytics>
      <Text type="body3">{purpose.body}</Text>
      <Text type="body3Secondary" style={styles.partners}>
        {privacy.manager.partners(purpose.partners.join(', '))}
      </Text>
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  purpose: {
    paddingTop: spacing.xs,
    paddingBottom: spacing.sm,
    borderTopWidth: 1,
    borderTopColor: colors.grey10,
  },
  switch: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, minHeight: 44 },
  title: { flex: 1 },
  partners: { marginTop: spacing.xs },
}));
