import { useEventListener } from 'expo';
import { setVideoCacheSizeAsync, useVideoPlayer, VideoView } from 'expo-video';
import { Picture } from 'platform/picture';
import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import type { VideoPlayer as Port } from './port';

const cacheBytes = 500 * 1024 * 1024;
const secondsBetweenProgress = 0.25;

// This fails while a player exists. The size is stored, so it applies from the next start.
setVideoCacheSizeAsync(cacheBytes).catch(() => {});

// iPhones cannot play a stream (HLS) from the cache.
const canBeCached = (url: string) => Platform.OS !== 'ios' || !/\.m3u8(\?|$)/i.test(url);

export const VideoPlayer: Port = ({ ref, url, poster, paused, repeat, ...props }) => {
  const { onLoadStart } = props;
  const useCaching = props.shouldCache && canBeCached(url);
  const player = useVideoPlayer({ uri: url, useCaching }, (created) => {
    created.timeUpdateEventInterval = secondsBetweenProgress;
    // A video without controls can start by itself, and must not stop the customer's music.
    if (!props.controls) created.audioMixingMode = 'mixWithOthers';
  });
  const [hasStarted, setHasStarted] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a player starts loading once, when it is created
  useEffect(() => void onLoadStart?.(), []);
  useEffect(() => {
    player.loop = repeat;
  }, [player, repeat]);
  useEffect(() => {
    if (paused) player.pause();
    else player.play();
  }, [player, paused]);

  // A player can fail before the listeners are attached.
  const reportEarlyFailure = useEffectEvent(() => {
    if (player.status === 'error') props.onError();
  });
  useEffect(() => reportEarlyFailure(), []);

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
          <Picture
            source={poster}
            contentFit={props.posterResizeMode}
            style={StyleSheet.absoluteFill}
          />
        </View>
      )}
    </>
  );
};
