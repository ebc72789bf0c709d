import { eSim } from 'config/copy/eSim';
import { ShareButton } from 'design/share/ShareButton';
import { codeText, Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';

const textTypes = {
  filled: { title: 'screenHeading', body: 'screenSubHeading' },
  outlined: { title: 'heading3', body: 'body2' },
} as const;

type Props = {
  title: string;
  body: string;
  /** Filled on a white page, outlined on a grey card. */
  look?: keyof typeof textTypes;
  isSubtitlePII?: boolean;
  isSharing?: boolean;
  shareLabel?: string;
  analyticsElement?: string;
  testID?: string;
};

/** Shows one detail that the customer has to enter on another device. */
export function ESimSharePanel({
  title,
  body,
  look = 'filled',
  isSubtitlePII = false,
  isSharing = false,
  shareLabel = eSim.share.button.accessibilityLabel,
  analyticsElement,
  testID,
}: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={[styles.panel, styles[look]]} testID={testID}>
      <View accessible style={styles.texts}>
        <Text type={textTypes[look].title} bold>
          {title}
        </Text>
        <Text type={textTypes[look].body} style={codeText} isPII={isSubtitlePII}>
          {body}
        </Text>
      </View>
      {isSharing && (
        <ShareButton
          shareOptions={{ message: body }}
          accessibilityLabel={shareLabel}
          analyticsElement={analyticsElement}
          style={styles.share}
        />
      )}
    </View>
  );
}

const createStyles = themed(({ borders, colors, spacing }) => ({
  panel: {
    flexDirection: 'row',
    minHeight: 84,
    marginBottom: spacing.sm,
    borderRadius: borders.borderRadius.regular,
  },
  filled: { padding: spacing.xs, backgroundColor: colors.grey5 },
  outlined: { borderWidth: 1, borderColor: colors.grey10, backgroundColor: colors.white },
  texts: { flex: 1, justifyContent: 'space-evenly', gap: spacing.xs, padding: spacing.sm },
  share: { alignSelf: 'flex-start', padding: spacing.sm },
}));
