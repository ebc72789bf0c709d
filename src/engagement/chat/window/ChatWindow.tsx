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

/** Where the customer writes with an agent. Leaving it leaves the conversation going. */
export function ChatWindow() {
  const styles = useThemedStyles(createStyles);
  const edges = useSafeAreaEdges();
  const navigation = useNavigation();
  const shown = useSyncExternalStore(subscribe, getShown);
  // It stays to be seen while the window slides away.
  const [conversation, setConversation] = useState(shown);
  if (shown && shown !== conversation) setConversation(shown);

  useEffect(() => navigation.addListener('beforeRemove', close), [navigation]);
  useEffect(() => {
    // After a sign-out, or when a browser's Forward has led here without opening a conversation.
    if (!shown && navigation.isFocused()) navigation.goBack();
  }, [navigation, shown]);

  if (!conversation) return null;
  return (
    // The keyboard covers the lower edge.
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
