import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import type { VideoPlayer as Port } from './port';

/** Until the customer has pressed something, browsers only start videos without sound. */
async function play(video: HTMLVideoElement | null) {
  try {
    await video?.play();
  } catch (refusal) {
    // Any other error means that the video was paused in the meantime, or that it failed, which the
    // element reports itself.
    const wantsSilence = refusal instanceof DOMException && refusal.name === 'NotAllowedError';
    if (!wantsSilence || !video || video.muted) return;
    video.muted = true;
    await play(video);
  }
}

/** Uses the browser's own player and cache. */
export const VideoPlayer: Port = ({ ref, url, poster, paused, repeat, controls, ...props }) => {
  const video = useRef<HTMLVideoElement>(null);
  const [hasStarted, setHasStarted] = useState(false);

  useEffect(() => {
    if (paused) video.current?.pause();
    else play(video.current);
  }, [paused]);

  // The element starts loading before it is mounted, so it can fail before the listeners are
  // attached.
  const reportEarlyFailure = useEffectEvent(() => {
    if (video.current?.error) props.onError();
  });
  useEffect(() => reportEarlyFailure(), []);

  useImperativeHandle(ref, () => ({
    pause: () => video.current?.pause(),
    resume: () => play(video.current),
    getCurrentPosition: async () => video.current?.currentTime ?? 0,
  }));

  return (
    // biome-ignore lint/a11y/useMediaCaption: the operator's videos come without a caption file
    <video
      ref={video}
      src={url}
      poster={poster}
      controls={controls}
      loop={repeat}
      playsInline
      preload="metadata"
      onLoadStart={() => props.onLoadStart?.()}
      onLoadedMetadata={({ currentTarget: { duration } }) => props.onLoad?.({ duration })}
      onTimeUpdate={({ currentTarget: { currentTime } }) => props.onProgress?.({ currentTime })}
      onWaiting={() => props.onBuffer?.({ isBuffering: true })}
      onCanPlay={() => props.onBuffer?.({ isBuffering: false })}
      onPlaying={() => setHasStarted(true)}
      onEnded={() => props.onEnd?.()}
      onError={() => props.onError()}
      style={{
        position: 'absolute',
        inset: 0,
        width: '100%',
        height: '100%',
        objectFit: poster && !hasStarted ? props.posterResizeMode : props.resizeMode,
      }}
    />
  );
};
