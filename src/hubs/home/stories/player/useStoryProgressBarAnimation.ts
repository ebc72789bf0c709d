import type { VideoHandle } from 'platform/video/port';
import { type RefObject, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

type Film = {
  videoRef: RefObject<VideoHandle | null>;
  /** In milliseconds; 0 until the film has loaded. */
  duration: number;
  isRunning: boolean;
};

/** Runs the film and its bar together. Gives the width of the bar's fill. */
export function useStoryProgressBarAnimation({ videoRef, duration, isRunning }: Film) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const video = videoRef.current;
    if (!isRunning || !video) return;
    let isOver = false;

    video.resume();
    // The film is the clock: after every stop the bar takes up where the film stands.
    video.getCurrentPosition().then((seconds) => {
      if (isOver || !duration) return;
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
      isOver = true;
      progress.stopAnimation();
      // Asked anew: a player that has left the screen has been released.
      videoRef.current?.pause();
    };
  }, [videoRef, duration, isRunning, progress]);

  useEffect(() => {
    if (!duration) progress.setValue(0);
  }, [duration, progress]);

  return progress.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
}
