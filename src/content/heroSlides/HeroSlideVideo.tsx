import { components } from 'config/copy/components';
import { tv } from 'config/copy/tv';
import { Pause, Play } from 'design/icons';
import { Pressable } from 'design/press';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { VideoWrapper } from 'design/video';
import { useState } from 'react';
import { View } from 'react-native';

export const HERO_SLIDE_DEFAULT_ASPECT_RATIO = 1.5;

export type SlideVideo = {
  videoUrl?: string;
  posterImage?: { source: { uri?: string } };
  /** The aspect ratio of the video and its poster. */
  aspectRatio?: number;
};

const labels = tv.vendra.heroSlideVideo;

/** Plays a video in a loop until the customer pauses it. */
export function HeroSlideVideo({
  videoUrl,
  posterImage,
  aspectRatio = HERO_SLIDE_DEFAULT_ASPECT_RATIO,
  testID,
}: SlideVideo & { testID: string }) {
  const { colors } = useTheme();
  const styles = useThemedStyles(createStyles);
  const [isPaused, setIsPaused] = useState(false);
  const [hasLoaded, setHasLoaded] = useState(false);

  if (!videoUrl) {
    return (
      <View {...labelledGroup(labels.fallbackAccessibilityLabel)} testID={`${testID}-no-video`}>
        <View style={[styles.fallback, { aspectRatio }]} testID="video-hero-fallback" />
      </View>
    );
  }

  const Icon = isPaused ? Play : Pause;
  return (
    <View testID={testID}>
      <View {...labelledGroup(labels.videoAccessibilityLabel)}>
        <VideoWrapper
          controls={false}
          onLoad={() => setHasLoaded(true)}
          paused={isPaused}
          poster={posterImage?.source.uri}
          repeat
          style={{ width: '100%', aspectRatio }}
          testID={`${testID}-video`}
          url={videoUrl}
        />
      </View>
      <Pressable
        accessibilityHint={components.HeroSlideVideo[isPaused ? 'resume' : 'pause']}
        accessibilityLabel={components.stories.playPause(isPaused)}
        accessibilityRole="button"
        onPress={() => hasLoaded && setIsPaused(!isPaused)}
        style={styles.button}
        testID={`${testID}-play-pause-button`}
      >
        <Icon
          color={colors.grey70}
          size={20}
          testID={`${testID}-${isPaused ? 'play' : 'pause'}-icon`}
        />
      </Pressable>
    </View>
  );
}

const labelledGroup = (accessibilityLabel: string) =>
  ({ accessible: true, accessibilityLabel, role: 'group' }) as const;

const createStyles = themed(({ colors, spacing }) => ({
  fallback: { width: '100%', backgroundColor: colors.grey10 },
  button: {
    position: 'absolute',
    right: spacing.m,
    bottom: spacing.m,
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.translucentWhite,
  },
}));
