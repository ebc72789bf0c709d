import { useEventListener } from 'expo';
import { Image } from 'expo-image';
import { setVideoCacheSizeAsync, useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VideoPlayer as Port } from './port';

const cacheBytes = 500 * 1024 * 1024;
const secondsBetweenProgress = 0.25;

// Refused while a player exists. The size is remembered, so the next start makes up for it.
setVideoCacheSizeAsync(cacheBytes).catch(() => {});

export const VideoPlayer: Port = ({ ref, url, poster, paused, repeat, ...props }) => {
  const { onLoadStart } = props;
  const player = useVideoPlayer({ uri: url, useCaching: props.shouldCache }, (created) => {
    created.timeUpdateEventInterval = secondsBetweenProgress;
  });
  const [hasStarted, setHasStarted] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a player starts loading once, as it is made
  useEffect(() => void onLoadStart?.(), []);
  useEffect(() => {
    player.loop = repeat;
  }, [player, repeat]);
  useEffect(() => (paused ? player.pause() : player.play()), [player, paused]);

  useImperativeHandle(ref, () => ({
    pause: () => player.pause(),
    resume: () => player.play(),
    getCurrentPosition: async () => player.currentTime,
  }));

  useEventListener(player, 'sourceLoad', ({ duration }) => props.onLoad?.({ duration }));
  useEventListener(player, 'timeUpdate', ({ currentTime }) => props.onProgress?.({ currentTime }));
  useEventListener(player, 'playToEnd', () => props.onEnd?.());
  useEventListener(player, 'playingChange', ({ isPlaying }) => isPlaying && setHasStarted(true));
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') props.onError();
    else props.onBuffer?.({ isBuffering: status === 'loading' });
  });

  return (
    <>
      <VideoView
        player={player}
        contentFit={props.resizeMode}
        nativeControls={props.controls}
        useExoShutter={false}
        style={StyleSheet.absoluteFill}
      />
      {!!poster && !hasStarted && (
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <Image
            source={poster}
            contentFit={props.posterResizeMode}
            style={StyleSheet.absoluteFill}
          />
        </View>
      )}
    </>
  );
};
