import { privacy } from 'config/copy/privacy';
import { Button } from 'design/buttons/Button';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { consent } from 'platform/consent';
import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AllOrNothing } from './AllOrNothing';

const texts = privacy.message;

export function ConsentMessage({ onHeightChange }: { onHeightChange: (height: number) => void }) {
  const styles = useThemedStyles(createStyles);
  return (
    <SafeAreaView
      edges={['left', 'right', 'bottom']}
      role="region"
      aria-label={texts.title}
      onLayout={({ nativeEvent }) => onHeightChange(nativeEvent.layout.height)}
      style={styles.message}
      testID="consent-message"
    >
      <ScrollView contentContainerStyle={styles.content}>
        <Text type="body2Medium" role="heading" aria-level={2}>
          {texts.title}
        </Text>
        <Text type="body3" style={styles.body}>
          {texts.body}
        </Text>
        <AllOrNothing />
        <Button
          type="plain"
          text={texts.options}
          onPress={() => consent.screens.answer('showOptions')}
          buttonStyle={styles.options}
        />
      </ScrollView>
    </SafeAreaView>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  message: {
    maxHeight: '50%',
    borderTopWidth: 1,
    borderTopColor: colors.grey10,
    backgroundColor: colors.grey2,
  },
  content: { paddingHorizontal: spacing.m, paddingTop: spacing.m },
  body: { marginTop: spacing.xs, marginBottom: spacing.sm },
  options: { marginTop: spacing.sm, marginBottom: spacing.s },
}));
