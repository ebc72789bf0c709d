import { useIsFocused } from '@react-navigation/native';
import { VideoWrapper } from 'design/video';
import { StyleSheet, View } from 'react-native';
import type { VideoEntry } from './section';

/** Has a player only while its screen is in front: leaving stops it, and returning starts anew. */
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
  // What stands below does not jump as the player comes and goes.
  place: { minHeight: height },
  video: { height },
  // The controls span the whole box, also beside a narrower video.
  withControls: { backgroundColor: 'black' },
});
