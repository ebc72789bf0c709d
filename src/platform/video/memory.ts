import { createElement, useImperativeHandle, useState } from 'react';
import type { VideoPlayer as Port } from './port';

/**
 * Plays nothing. A test finds it as "video-player", reads its settings and fires its events.
 * `isResumed` tells what its handle was last told.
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
