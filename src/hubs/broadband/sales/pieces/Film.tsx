import { PodVideo } from 'content/media/PodVideo';
import { usePodContext } from 'content/pod';
import { useIsMotionReduced } from 'core/store/useIsMotionReduced';
import { CachedImage } from 'design/images';
import { useComingIntoView } from 'design/press/useComingIntoView';
import { themed, useThemedStyles } from 'design/theme';
import type { VideoWrapperProps } from 'design/video';
import { StyleSheet, View } from 'react-native';

/** The video starts to load when it is this far below the visible area. */
const LEAD = 400;

type Props = Pick<VideoWrapperProps, 'paused' | 'repeat' | 'controls' | 'resizeMode'> & {
  /** True if the video extends to the edges of the screen. */
  isHero?: boolean;
};

/**
 * Renders the content pod's first video in a square. Shows the video's poster until the customer
 * scrolls near it. The poster stays if the video would neither start by itself nor have controls.
 */
export function Film({ paused = false, controls = false, isHero = false, ...player }: Props) {
  const styles = useThemedStyles(createStyles);
  const isMotionReduced = useIsMotionReduced();
  const { isInView, block } = useComingIntoView(LEAD);
  const film = usePodContext().helpers.getMediaByIndex(0);
  const canStart = controls || !(paused || isMotionReduced);

  const video = (
    <PodVideo
      {...player}
      mediaIndex={0}
      paused={paused || isMotionReduced}
      controls={controls}
      style={StyleSheet.absoluteFill}
    />
  );
  if (!film) return video;

  return (
    <View {...block} style={[styles.square, !isHero && styles.rounded]}>
      {film.logo && <CachedImage source={{ uri: film.logo.url }} aspectRatio={1} />}
      {isInView && (canStart || !film.logo) && video}
    </View>
  );
}

const createStyles = themed(({ borders }) => ({
  square: { aspectRatio: 1, overflow: 'hidden' },
  rounded: { borderRadius: borders.borderRadius.regular },
}));
