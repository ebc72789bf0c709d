import { LinearGradient } from 'design/gradient';
import { CachedImage } from 'design/images';
import { gradients, leftToRight, themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';

export const StoryThumbnailImageState = { Seen: 'SEEN', Unseen: 'UNSEEN' } as const;
export type StoryThumbnailImageState =
  (typeof StoryThumbnailImageState)[keyof typeof StoryThumbnailImageState];

type Props = { logo: { url?: string }; state: StoryThumbnailImageState };

/** Shows a story's logo in a coloured ring. The ring is grey once the story has been viewed. */
export function StoryThumbnailImage({ logo, state }: Props) {
  const styles = useThemedStyles(createStyles);
  if (!logo.url) return null;

  const picture = (
    <View style={styles.gap} testID="story-thumbnail-image">
      <CachedImage source={{ uri: logo.url }} style={styles.logo} rounded />
    </View>
  );

  return state === StoryThumbnailImageState.Seen ? (
    <View style={[styles.ring, styles.seen]} testID="viewed-thumbnail">
      {picture}
    </View>
  ) : (
    <LinearGradient
      colors={gradients.orvoPrimaryGradient}
      {...leftToRight}
      style={styles.ring}
      testID="not-viewed-thumbnail"
    >
      {picture}
    </LinearGradient>
  );
}

const disc = (size: number) =>
  ({
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
  }) as const;

const createStyles = themed(({ colors }) => ({
  ring: disc(76),
  seen: { backgroundColor: colors.grey20 },
  gap: { ...disc(72), backgroundColor: colors.white },
  logo: { width: 66, height: 66 },
}));
