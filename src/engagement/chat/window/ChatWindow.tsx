import { chatWindow as texts } from 'config/copy/chat';
import { useAppSelector } from 'core/store';
import { Button } from 'design/buttons';
import { DialogView } from 'design/focus';
import { themed, useThemedStyles } from 'design/theme';
import { chat } from 'platform/chat';
import type { Conversation } from 'platform/chat/port';
import { incomingAddresses } from 'platform/incomingAddresses';
import { push } from 'platform/push';
import { useEffect } from 'react';
import { KeyboardAvoidingView, Modal, View } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { ChatHeader } from './ChatHeader';
import { Composer } from './Composer';
import { Transcript } from './Transcript';

const { close, send } = chat.window;

/** Where the customer writes with an agent. Closing it leaves the conversation going. */
export function ChatWindow({ conversation }: { conversation: Conversation }) {
  const styles = useThemedStyles(createStyles);
  const isStill = useAppSelector(({ appStatus }) => appStatus.isReduceMotionsEnabled);
  useMakeWayForLinks();

  return (
    <Modal
      aria-label={texts.title}
      animationType={isStill ? 'none' : 'slide'}
      onRequestClose={close}
      testID="chat-window"
    >
      {/* A modal is a window of its own, with edges of its own. */}
      <SafeAreaProvider>
        <DialogView onEscape={close} style={styles.fill}>
          <KeyboardAvoidingView behavior="padding" style={styles.fill}>
            <SafeAreaView style={styles.fill}>
              <ChatHeader canEnd={conversation.status === 'active'} />
              <Transcript conversation={conversation} />
              {conversation.status === 'ended' ? (
                <View style={styles.done}>
                  <Button text={texts.done} onPress={close} />
                </View>
              ) : (
                <Composer onSend={send} />
              )}
            </SafeAreaView>
          </KeyboardAvoidingView>
        </DialogView>
      </SafeAreaProvider>
    </Modal>
  );
}

/** What a link or a push message opens would lie unseen beneath the window. */
function useMakeWayForLinks() {
  useEffect(() => {
    const stops = [
      incomingAddresses.subscribe(close),
      push.subscribe('deepLink', close),
      push.subscribe('displayMessageCenter', ({ messageId }) => messageId && close()),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
}

const createStyles = themed(({ colors, spacing }) => ({
  fill: { flex: 1, backgroundColor: colors.white },
  done: { padding: spacing.m },
}));
