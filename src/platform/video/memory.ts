import { createElement, useImperativeHandle, useState } from 'react';
import type { VideoPlayer as Port } from './port';

/**
 * Plays nothing. A test finds it as "video-player", reads its props and fires its events.
 * `isResumed` is the last state that was set through the ref.
 */
export const VideoPlayer: Port = ({ ref, ...settings }) => {
  const [isResumed, setIsResumed] = useState(false);
  useImperativeHandle(ref, () => ({
    pause: () => setIsResumed(false),
    resume: () => setIsResumed(true),
    getCurrentPosition: async () => 0,
  }));
  return createElement('VideoPlayer', { ...settings, isResumed, testID: 'video-player' });
};
