import { CachedImage } from 'design/images';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';

type Props = { imageUrl?: string; text?: string; testID: string };

/** Renders the assistant's face with a speech bubble. */
export function AssistantBubble({ imageUrl, text, testID }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.row}>
      {!!imageUrl && (
        <CachedImage
          source={{ uri: imageUrl }}
          style={styles.face}
          testID="orvo-assistant-bot-image"
        />
      )}
      {!!text && (
        <View style={styles.bubble} testID={testID}>
          <Text type="body2">{text}</Text>
        </View>
      )}
    </View>
  );
}

const createStyles = themed(({ avatarSize, colors, spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.sm, marginTop: spacing.s, marginBottom: spacing.m },
  face: avatarSize.medium,
  bubble: {
    flex: 1,
    padding: spacing.m,
    borderRadius: spacing.m,
    borderTopLeftRadius: 0,
    backgroundColor: colors.grey5,
  },
}));
