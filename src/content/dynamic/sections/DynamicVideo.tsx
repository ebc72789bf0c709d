import { useIsFocused } from '@react-navigation/native';
import { VideoWrapper } from 'design/video';
import { StyleSheet, View } from 'react-native';
import type { VideoEntry } from './section';

/**
 * Renders a video. The player is only mounted while its screen is in focus, so the video stops when
 * the customer leaves and starts from the beginning when they return.
 */
export function DynamicVideo({ video: entry }: { video: VideoEntry }) {
  const isFocused = useIsFocused();
  const { video, thumbnail, autoplay, looping, show_controls = true } = entry;

  return (
    <View style={styles.place} testID="dynamic-video">
      {isFocused && (
        <VideoWrapper
          url={video?.url}
          poster={thumbnail?.[0]?.image?.url}
          paused={!autoplay}
          repeat={looping}
          controls={show_controls}
          resizeMode="contain"
          posterResizeMode="contain"
          style={[styles.video, show_controls && styles.withControls]}
          testID={`${video?.uid ?? '<undefined>'}-video`}
        />
      )}
    </View>
  );
}

const height = 200;

const styles = StyleSheet.create({
  // Keeps the content below in place while the player is not mounted.
  place: { minHeight: height },
  video: { height },
  // The controls cover the whole box, which can be wider than the video.
  withControls: { backgroundColor: 'black' },
});
