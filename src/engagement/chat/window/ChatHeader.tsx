import { useNavigation } from '@react-navigation/native';
import { chatWindow as texts } from 'config/copy/chat';
import { HeaderTitle } from 'design/frames/HeaderTitle';
import { ChevronDown, ThemedIcon } from 'design/icons';
import { PressableWithAnalytics } from 'design/press';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { showAlert } from 'platform/alert';
import { chat } from 'platform/chat';
import { View } from 'react-native';
import { iosConfig as look } from '../branding/iosConfig';

const end = () => chat.window.endConversation().catch(() => showAlert(texts.end.failed));

const askToEnd = () =>
  showAlert(texts.end.title, texts.end.message, [
    { text: texts.end.cancel, style: 'cancel' },
    { text: texts.end.button, onPress: end },
  ]);

export function ChatHeader({ canEnd }: { canEnd: boolean }) {
  const styles = useThemedStyles(createStyles);
  const { goBack } = useNavigation();
  return (
    <View style={styles.header}>
      <PressableWithAnalytics
        accessibilityRole="button"
        accessibilityLabel={texts.close}
        onPress={goBack}
        opacity
        style={styles.button}
      >
        <ThemedIcon Icon={ChevronDown} size={24} />
      </PressableWithAnalytics>
      <HeaderTitle role="heading" aria-level={1} style={styles.title}>
        {texts.title}
      </HeaderTitle>
      {canEnd && (
        <PressableWithAnalytics
          accessibilityRole="button"
          onPress={askToEnd}
          opacity
          style={[styles.button, styles.end]}
        >
          <Text type="mediumBodyBlue16" maxFontSizeMultiplier={1.3}>
            {texts.end.button}
          </Text>
        </PressableWithAnalytics>
      )}
    </View>
  );
}

const createStyles = themed(({ accessibility, colors, spacing }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: spacing['5xl'],
    paddingHorizontal: spacing.xs,
    borderBottomWidth: 1,
    borderBottomColor: colors.grey10,
    backgroundColor: look.conversationNavigationBackgroundColor,
  },
  title: { flex: 1, color: look.conversationNavigationTitleColor },
  button: accessibility.touchableArea,
  end: { paddingHorizontal: spacing.sm },
}));
