import { PodImage } from 'content/media';
import type { ContentMedia } from 'core/content';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';

/** Renders images of the surrounding pod in two columns, with their captions below. */
export function Gallery({ pictures }: { pictures: readonly ContentMedia[] }) {
  const styles = useThemedStyles(createStyles);

  return (
    <View style={styles.gallery}>
      {pictures.map(({ key, caption, asset, asset_blurhash }) => (
        <View
          key={key}
          accessible
          role="img"
          aria-label={caption ?? asset?.description}
          style={styles.cell}
        >
          <PodImage
            mediaKey={key}
            caption=""
            blurHash={asset_blurhash?.blurHash}
            style={styles.picture}
          />
          <Text type="body2" center style={styles.caption}>
            {caption}
          </Text>
        </View>
      ))}
    </View>
  );
}

const createStyles = themed(({ borders, spacing }) => ({
  gallery: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: spacing.m },
  cell: { width: '50%', padding: spacing.s },
  picture: { height: 112, overflow: 'hidden', borderRadius: borders.borderRadius.regular },
  caption: { paddingVertical: spacing.s },
}));
