import { chatWindow as texts } from 'config/copy/chat';
import { TextInput } from 'design/inputs/TextInput';
import { PressableWithAnalytics } from 'design/press';
import { CSMaskWrapper, Text, useScaledText } from 'design/text';
import { textStyles, themed, useThemedStyles } from 'design/theme';
import { chat } from 'platform/chat';
import { useState } from 'react';
import { Platform, type TextInputKeyPressEvent, View } from 'react-native';
import { iosConfig as look } from '../branding/iosConfig';

const LONGEST_MESSAGE = 2000;

export function Composer() {
  const styles = useThemedStyles(createStyles);
  const textStyle = useScaledText(textStyles.body2);
  const [draft, setDraft] = useState(chat.window.getDraft);
  const text = draft.trim();

  function change(next: string) {
    setDraft(next);
    chat.window.keepDraft(next);
  }

  function send() {
    // If the keyboard corrects the last word and submits at once, `text` is still the old text.
    const message = chat.window.getDraft().trim();
    if (!message) return;
    chat.window.send(message);
    change('');
  }

  /**
   * Sends the message on Enter, because a multiline field in a browser does not submit by itself.
   * Shift and Enter add a line.
   */
  function sendOnEnter(event: TextInputKeyPressEvent) {
    const press: unknown = event.nativeEvent;
    if (Platform.OS !== 'web' || !(press instanceof KeyboardEvent)) return;
    if (press.key !== 'Enter' || press.shiftKey || press.isComposing) return;
    event.preventDefault();
    send();
  }

  return (
    <View style={styles.bar}>
      <View style={styles.room}>
        <CSMaskWrapper isPII>
          <TextInput
            value={draft}
            onChangeText={change}
            onSubmitEditing={send}
            onKeyPress={sendOnEnter}
            multiline
            submitBehavior="submit"
            returnKeyType="send"
            maxLength={LONGEST_MESSAGE}
            accessibilityLabel={texts.field}
            placeholder={texts.field}
            placeholderTextColor={textStyles.body2Secondary.color}
            style={[textStyle, styles.field]}
          />
        </CSMaskWrapper>
      </View>
      <PressableWithAnalytics
        accessibilityRole="button"
        accessibilityState={{ disabled: !text }}
        disabled={!text}
        onPress={send}
        opacity
        style={styles.send}
      >
        <Text type="mediumBodyBlue16" maxFontSizeMultiplier={1.3} style={!text && styles.idle}>
          {texts.send}
        </Text>
      </PressableWithAnalytics>
    </View>
  );
}

const createStyles = themed(({ accessibility, colors, spacing }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingVertical: spacing.s,
    paddingLeft: spacing.m,
    borderTopWidth: 1,
    borderTopColor: look.inputTextViewTopBorderColor,
    backgroundColor: look.inputTextViewContainerBackgroundColor,
  },
  room: { flex: 1 },
  field: {
    maxHeight: 140,
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.m,
    borderRadius: spacing.l,
    backgroundColor: colors.grey5,
  },
  send: { ...accessibility.touchableArea, paddingHorizontal: spacing.m },
  idle: { color: look.sendButtonDisabledColor },
}));
