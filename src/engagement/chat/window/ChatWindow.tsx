import { useNavigation } from '@react-navigation/native';
import { chatWindow as texts } from 'config/copy/chat';
import { Button } from 'design/buttons';
import { AboveKeyboard, useSafeAreaEdges } from 'design/frames';
import { themed, useThemedStyles } from 'design/theme';
import { chat } from 'platform/chat';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { ChatHeader } from './ChatHeader';
import { Composer } from './Composer';
import { Transcript } from './Transcript';

const { close, getShown, subscribe } = chat.window;

/** Renders the conversation with an agent. Closing the window does not end the conversation. */
export function ChatWindow() {
  const styles = useThemedStyles(createStyles);
  const edges = useSafeAreaEdges();
  const navigation = useNavigation();
  const shown = useSyncExternalStore(subscribe, getShown);
  // Keeps the conversation visible while the window slides away.
  const [conversation, setConversation] = useState(shown);
  if (shown && shown !== conversation) setConversation(shown);

  useEffect(() => navigation.addListener('beforeRemove', close), [navigation]);
  useEffect(() => {
    // There is no conversation after a sign-out, or if the customer came back to this screen with
    // the browser's Forward button.
    if (!shown && navigation.isFocused()) navigation.goBack();
  }, [navigation, shown]);

  if (!conversation) return null;
  return (
    // The keyboard covers the bottom safe area, so the screen does not need both offsets.
    <AboveKeyboard offset={-edges.paddingBottom}>
      <View style={[styles.window, edges]} testID="chat-window">
        <ChatHeader canEnd={conversation.status === 'active'} />
        <Transcript conversation={conversation} />
        {conversation.status === 'ended' ? (
          <View style={styles.done}>
            <Button text={texts.done} onPress={navigation.goBack} />
          </View>
        ) : (
          <Composer />
        )}
      </View>
    </AboveKeyboard>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  window: { flex: 1, backgroundColor: colors.white },
  done: { padding: spacing.m },
}));
