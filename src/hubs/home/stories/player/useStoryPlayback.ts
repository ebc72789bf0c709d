import { useIsFocused } from '@react-navigation/native';
import { isScreenReaderOn } from 'design/focus/isScreenReaderOn';
import { useIsActive } from 'platform/appState/useIsActive';
import type { VideoHandle } from 'platform/video/port';
import { useEffect, useRef, useState } from 'react';
import { useStoryProgressBarAnimation } from './useStoryProgressBarAnimation';

/** In milliseconds. The video stays mounted while the screen fades out. */
const REMOVAL_DELAY = 500;

/** `duration` is in milliseconds, and undefined until the video has loaded. */
type VideoState = { duration?: number; isBuffering: boolean };

const unloaded: VideoState = { isBuffering: false };

type Options = { initialPauseState: boolean; onLoaded: () => void };

/**
 * Plays or pauses the current segment. Buffering and another app interrupt the video, but do not
 * change `isPaused`, which is the customer's choice.
 */
export function useStoryPlayback({ initialPauseState, onLoaded }: Options) {
  const videoRef = useRef<VideoHandle>(null);
  const [{ duration, isBuffering }, setVideo] = useState(unloaded);
  const [isPaused, setIsPaused] = useState(initialPauseState);
  const [isVideoShown, setIsVideoShown] = useState(true);
  const [screenReaderEnabled, setScreenReaderEnabled] = useState(false);
  const isFocused = useIsFocused();
  // Phones pause the video when the customer leaves the app, and do not resume it.
  const isActive = useIsActive();

  useEffect(() => {
    if (isFocused) {
      setIsVideoShown(true);
      isScreenReaderOn().then((isOn) => {
        setScreenReaderEnabled(isOn);
        if (isOn) setIsPaused(true);
      });
      return;
    }
    setIsPaused(true);
    const removal = setTimeout(() => {
      setIsVideoShown(false);
      setVideo(unloaded);
    }, REMOVAL_DELAY);
    return () => clearTimeout(removal);
  }, [isFocused]);

  const width = useStoryProgressBarAnimation({
    videoRef,
    duration: duration ?? 0,
    isRunning: duration !== undefined && !isPaused && !isBuffering && isActive,
  });

  return {
    width,
    isPaused,
    isBuffering,
    isVideoShown,
    screenReaderEnabled,
    togglePause: () => setIsPaused(!isPaused),
    /**
     * Prepares for another segment. With a screen reader, each segment waits until "Play" is
     * pressed.
     */
    reset() {
      setVideo(unloaded);
      if (screenReaderEnabled) setIsPaused(true);
    },
    video: {
      videoRef,
      onLoadStart: () => setVideo({ isBuffering: true }),
      onLoad({ duration: seconds }: { duration: number }) {
        setVideo({ duration: seconds * 1000, isBuffering: false });
        onLoaded();
      },
      onBuffer: (buffer: { isBuffering: boolean }) =>
        setVideo((state) => ({ ...state, ...buffer })),
      onError: () => setVideo(unloaded),
    },
  };
}
