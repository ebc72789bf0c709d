import { createElement } from 'react';
import type { VideoPlayer as Port } from './port';

/** Plays nothing. A test finds it as "video-player", reads its settings and fires its events. */
export const VideoPlayer: Port = ({ ref: _, ...settings }) =>
  createElement('VideoPlayer', { ...settings, testID: 'video-player' });
