import { chatWindow as texts } from 'config/copy/chat';
import { format } from 'date-fns/format';
import { CachedImage } from 'design/images';
import { PressableWithAnalytics } from 'design/press';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { chat } from 'platform/chat';
import type { ChatMessage, Conversation } from 'platform/chat/port';
import { View } from 'react-native';
import { iosConfig as look } from '../branding/iosConfig';

const AVATAR_SIZE = 32;

type Props = {
  message: ChatMessage;
  agent: Conversation['agent'];
  /**
   * True for the last of several consecutive messages from one sender. Only the last one shows the
   * sender.
   */
  isLastInGroup: boolean;
};

export function MessageRow({ message, agent, isLastInGroup }: Props) {
  const styles = useThemedStyles(createStyles);
  const { from, text, link, sentAt, delivery } = message;

  if (from === 'service') {
    return (
      <Text type="body3Secondary" center style={styles.notice}>
        {text}
      </Text>
    );
  }

  const byline = `${from === 'agent' ? agent.name : texts.you}, ${format(sentAt, 'HH:mm')}`;
  return (
    <View style={[styles[`${from}Side`], isLastInGroup && styles.lastInGroup]}>
      <View style={styles.row}>
        {from === 'agent' && (
          <View style={styles.avatar}>{isLastInGroup && <Avatar {...agent} />}</View>
        )}
        <View
          style={[styles.bubble, styles[`${from}Bubble`], isLastInGroup && styles[`${from}Tail`]]}
        >
          {text ? (
            <Text type="body2" style={styles[`${from}Text`]} isPII selectable>
              {text}
            </Text>
          ) : null}
          {link && (
            <PressableWithAnalytics
              accessibilityRole="link"
              onPress={() => chat.window.pressLink(link.url)}
              opacity
              style={styles.action}
            >
              <Text type="body2Medium" style={styles.link} isPII>
                {link.text}
              </Text>
            </PressableWithAnalytics>
          )}
        </View>
      </View>
      {delivery === 'failed' ? (
        <PressableWithAnalytics
          accessibilityRole="button"
          onPress={chat.window.resend}
          opacity
          style={styles.action}
        >
          <Text type="body3" style={styles.failure}>
            {texts.notSent}
          </Text>
        </PressableWithAnalytics>
      ) : (
        isLastInGroup && (
          <Text type="caption" style={styles[`${from}Byline`]}>
            {delivery ? texts.sending : byline}
          </Text>
        )
      )}
    </View>
  );
}

function Avatar({ pictureUrl }: Conversation['agent']) {
  const uri = String(chat.window.getBranding()?.remoteUserDefaultAvatarImageUrl ?? pictureUrl);
  return <CachedImage source={{ uri }} style={{ width: AVATAR_SIZE, height: AVATAR_SIZE }} />;
}

const createStyles = themed(({ colors, spacing }) => ({
  notice: { marginHorizontal: spacing.m, marginBottom: spacing.m },
  lastInGroup: { marginBottom: spacing.s },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.s, maxWidth: '88%' },
  avatar: { width: AVATAR_SIZE },
  bubble: {
    flexShrink: 1,
    paddingVertical: spacing.ssm,
    paddingHorizontal: spacing.m,
    borderRadius: 18,
  },
  action: { paddingVertical: spacing.s },
  link: { color: look.remoteUserBubbleLinkColor, textDecorationLine: 'underline' },
  failure: { color: colors.negative, textDecorationLine: 'underline' },

  agentSide: { alignItems: 'flex-start' },
  agentBubble: { backgroundColor: look.remoteUserBubbleBackgroundColor },
  agentTail: { borderBottomLeftRadius: spacing.xs },
  agentText: { color: look.remoteUserBubbleTextColor },
  agentByline: { marginTop: spacing.xs, marginLeft: AVATAR_SIZE + spacing.s },

  customerSide: { alignItems: 'flex-end' },
  customerBubble: { backgroundColor: look.userBubbleBackgroundColor },
  customerTail: { borderBottomRightRadius: spacing.xs },
  customerText: { color: look.userBubbleTextColor },
  customerByline: { marginTop: spacing.xs },
}));
