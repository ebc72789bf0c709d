import { chatWindow as texts } from 'config/copy/chat';
import { scrollByKeys } from 'design/frames/scrollByKeys';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import type { ChatMessage, Conversation } from 'platform/chat/port';
import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform, ScrollView, View } from 'react-native';
import { MessageRow } from './MessageRow';

/** Within this distance from the end, new messages scroll into view. */
const FOLLOWING_DISTANCE = 120;

/**
 * Lists the messages, oldest first. Scrolls to new ones unless the customer has scrolled up to
 * read.
 */
export function Transcript({ conversation }: { conversation: Conversation }) {
  const styles = useThemedStyles(createStyles);
  const { messages, agent, isAgentTyping } = conversation;
  const list = useRef<ScrollView>(null);
  const isFollowing = useRef(true);
  const last = messages.at(-1);
  useAnnounce(messages.findLast(({ from }) => from !== 'customer'));

  function follow() {
    if (isFollowing.current || last?.delivery) list.current?.scrollToEnd({ animated: false });
  }

  return (
    <ScrollView
      ref={list}
      {...scrollByKeys}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={follow}
      onLayout={follow}
      onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
        const distance = contentSize.height - layoutMeasurement.height - contentOffset.y;
        isFollowing.current = distance < FOLLOWING_DISTANCE;
      }}
      scrollEventThrottle={16}
    >
      <View role="log" aria-label={texts.conversation} style={styles.messages}>
        {messages.map((message, index) => (
          <MessageRow
            key={message.id}
            message={message}
            agent={agent}
            isLastInGroup={messages[index + 1]?.from !== message.from}
          />
        ))}
      </View>
      <Text type="body3Secondary" style={styles.typing}>
        {isAgentTyping ? texts.isTyping(agent.name) : ' '}
      </Text>
    </ScrollView>
  );
}

/**
 * Announces new messages on phones. Browsers announce them by themselves, because of the "log"
 * role.
 */
function useAnnounce(newest?: ChatMessage) {
  const announced = useRef(newest?.id);
  useEffect(() => {
    if (!newest || newest.id === announced.current || Platform.OS === 'web') return;
    announced.current = newest.id;
    AccessibilityInfo.announceForAccessibility(newest.text || (newest.link?.text ?? ''));
  }, [newest]);
}

const createStyles = themed(({ spacing }) => ({
  content: { flexGrow: 1, padding: spacing.m, paddingBottom: spacing.s },
  messages: { gap: spacing.xs },
  typing: { marginLeft: spacing['2xl'] },
}));
