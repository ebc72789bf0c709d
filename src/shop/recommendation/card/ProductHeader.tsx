import { TextLink } from 'design/buttons/TextLink';
import { CachedImage } from 'design/images';
import { Text } from 'design/text';
import { themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { View } from 'react-native';

export type HeaderLink = { text?: string; path?: string; onPress?: () => void };

type Props = {
  /** The URL of the logo. */
  url?: string;
  title: string;
  link?: HeaderLink;
  analyticsElement?: string;
  analyticsPosition?: number;
  testID?: string;
};

export function ProductHeader({ url, title, link, testID = 'nba-header', ...analytics }: Props) {
  const styles = useThemedStyles(createStyles);
  const isScaled = useIsFontScaled();
  return (
    <View style={styles.row}>
      {!!url && (
        <CachedImage
          applyBorderRadiusStyle
          resizeMode="contain"
          source={{ uri: url }}
          style={styles.logo}
          testID={`${testID}-icon`}
        />
      )}
      <View style={styles.texts}>
        <Text type="display6" testID={`${testID}-title`}>
          {title}
        </Text>
        {!!(link?.text && link.path) && link.onPress && (
          <View style={[styles.link, !isScaled && styles.close]} testID={`${testID}-link`}>
            <TextLink {...analytics} onPress={link.onPress} text={link.text} />
          </View>
        )}
      </View>
    </View>
  );
}

const createStyles = themed(({ borders, shadows, spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.m },
  logo: {
    ...shadows.packageItemLogo,
    width: spacing['3xl'],
    height: spacing['3xl'],
    borderRadius: borders.borderRadius.pill,
  },
  texts: { width: '80%', flexShrink: 1, justifyContent: 'center' },
  link: { alignItems: 'flex-start' },
  // Cancels the extra height of the link's touch target.
  close: { marginTop: -spacing.s, marginBottom: -spacing.m },
}));
