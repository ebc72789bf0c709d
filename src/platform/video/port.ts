import type { ReactNode, Ref } from 'react';

/** How a picture is fitted into a box with another aspect ratio. */
export type Fitting = 'cover' | 'contain';

export type VideoHandle = {
  pause(): void;
  resume(): void;
  /** In seconds. */
  getCurrentPosition(): Promise<number>;
};

/** Times are in seconds. */
export type VideoEvents = {
  onLoadStart?: () => void;
  onLoad?: (video: { duration: number }) => void;
  onProgress?: (progress: { currentTime: number }) => void;
  onBuffer?: (buffer: { isBuffering: boolean }) => void;
  onEnd?: () => void;
};

export type VideoPlayerProps = VideoEvents & {
  ref?: Ref<VideoHandle>;
  url: string;
  /** Shown until the video starts. */
  poster?: string;
  paused: boolean;
  repeat: boolean;
  controls: boolean;
  resizeMode: Fitting;
  posterResizeMode: Fitting;
  shouldCache: boolean;
  onError: () => void;
};

/** Plays one address and fills its parent. To play another address, mount another player. */
export type VideoPlayer = (props: VideoPlayerProps) => ReactNode;
