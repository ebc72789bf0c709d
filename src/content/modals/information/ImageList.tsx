import type { ContentSection } from 'core/content';
import { CachedImage } from 'design/images';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';

/** Renders each section as a small image with its text beside it. */
export function ImageList({ sections }: { sections: readonly ContentSection[] }) {
  const styles = useThemedStyles(createStyles);

  return (
    <View style={styles.list}>
      {sections.map(({ heading, body_text, media: [picture] = [] }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: headings are not unique
        <View key={`${heading}-${index}`} style={styles.row}>
          <CachedImage
            source={{ uri: picture?.asset?.url }}
            blurHash={picture?.asset_blurhash?.blurHash}
            style={styles.picture}
            testID="image-list"
          />
          <View style={styles.texts}>
            <Text type="body2Medium">{heading}</Text>
            <Text type="body2">{body_text}</Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  list: { marginTop: spacing.l, gap: spacing.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, padding: spacing.s },
  picture: { width: 75, height: 75 },
  texts: { flex: 1, gap: spacing.xs },
}));
