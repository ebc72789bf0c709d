import { components } from 'config/copy/components';
import { useRetryOnReturn } from 'core/loading/useRetryOnReturn';
import { Alert } from 'design/icons';
import { toAria } from 'design/press';
import { useIsSeen } from 'design/press/useIsSeen';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { VideoPlayer } from 'platform/video';
import type { Fitting, VideoEvents, VideoHandle } from 'platform/video/port';
import { type Ref, useState } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';

export type VideoWrapperProps = VideoEvents &
  Pick<ViewProps, 'importantForAccessibility' | 'testID'> & {
    url?: string | null;
    /** Shown until the video starts. */
    poster?: string | null;
    /** Sets the size of the player. */
    style?: StyleProp<ViewStyle>;
    videoRef?: Ref<VideoHandle>;
    paused?: boolean;
    repeat?: boolean;
    controls?: boolean;
    resizeMode?: Fitting;
    posterResizeMode?: Fitting;
    shouldCache?: boolean;
    /** Set this if a missing video is not an error. */
    optional?: boolean;
    onError?: () => void;
  };

/**
 * Renders a video. If the video is missing or fails, renders a fallback tile. A video without
 * controls pauses while its screen or the app is hidden, and in an `AnimatedScrollView` also while
 * it is scrolled out of the window.
 */
export function VideoWrapper({
  url,
  poster,
  style,
  videoRef,
  paused = false,
  repeat = false,
  controls = true,
  resizeMode = 'cover',
  posterResizeMode = 'cover',
  shouldCache = true,
  optional = false,
  importantForAccessibility,
  testID,
  onError,
  ...events
}: VideoWrapperProps) {
  const { colors } = useTheme();
  const styles = useThemedStyles(createStyles);
  const [failedUrl, setFailedUrl] = useState<string>();
  const { isSeen, ref } = useIsSeen();
  useRetryOnReturn(() => setFailedUrl(undefined));

  if (!url || url === failedUrl) {
    const name = `video-load-${optional ? 'missing' : 'error'}`;
    return (
      <View
        ref={ref}
        accessible
        accessibilityLabel={components.videoWrapper.error}
        accessibilityRole="image"
        style={[styles.fallback, style]}
        testID={testID ? `${testID}-${name}` : name}
      >
        <View style={styles.tile} testID="fallback-image">
          <Alert size={32} color={colors.grey70} />
        </View>
      </View>
    );
  }

  return (
    <View
      {...toAria({ importantForAccessibility })}
      ref={ref}
      style={[styles.player, style]}
      testID={testID}
    >
      <VideoPlayer
        key={url}
        ref={videoRef}
        {...{ url, repeat, controls, resizeMode, posterResizeMode, shouldCache }}
        {...events}
        paused={paused || !(controls || isSeen)}
        poster={poster ?? undefined}
        onError={() => {
          setFailedUrl(url);
          onError?.();
        }}
      />
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  player: { overflow: 'hidden' },
  fallback: { marginTop: spacing.l },
  tile: {
    height: 210,
    // Lets the tile shrink to the height of the video that it replaces.
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.grey20,
  },
}));
