import type { VideoHandle } from 'platform/video/port';
import { type RefObject, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

type Playback = {
  videoRef: RefObject<VideoHandle | null>;
  /** In milliseconds, and 0 until the video has loaded. */
  duration: number;
  isRunning: boolean;
};

/** Plays the video and moves its progress bar. Returns the width of the bar's filled part. */
export function useStoryProgressBarAnimation({ videoRef, duration, isRunning }: Playback) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const video = videoRef.current;
    if (!isRunning || !video) return;
    let isCancelled = false;

    video.resume();
    // The bar continues from the video's actual position after every pause.
    video.getCurrentPosition().then((seconds) => {
      if (isCancelled || !duration) return;
      const played = Math.min(seconds * 1000, duration);
      progress.setValue(played / duration);
      Animated.timing(progress, {
        toValue: 1,
        duration: duration - played,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver: false,
      }).start();
    });

    return () => {
      isCancelled = true;
      progress.stopAnimation();
      // Reads the ref again, because it is null once the player has unmounted. An unmounted player
      // has been released and cannot be paused.
      videoRef.current?.pause();
    };
  }, [videoRef, duration, isRunning, progress]);

  useEffect(() => {
    if (!duration) progress.setValue(0);
  }, [duration, progress]);

  return progress.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
}
