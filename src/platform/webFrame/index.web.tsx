import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { controlFrame } from './controlFrame';
import type { WebFrameComponent, WebFrameHandle } from './port';

export const WebFrame: WebFrameComponent = (props) => {
  const [frame, setFrame] = useState<HTMLIFrameElement | null>(null);
  const [handle, setHandle] = useState<WebFrameHandle | null>(null);
  const getProps = useEffectEvent(() => props);
  useImperativeHandle<WebFrameHandle | null, WebFrameHandle | null>(props.ref, () => handle, [
    handle,
  ]);

  useEffect(() => {
    if (!frame) return;
    const { release, ...controls } = controlFrame(frame, () => getProps());
    setHandle(controls);
    return release;
  }, [frame]);

  // A hidden page keeps the focus, and Enter would still press its focused button.
  useEffect(() => {
    if (props.isCovered) frame?.blur();
  }, [frame, props.isCovered]);

  const mayCapture = props.mediaCapturePermissionGrantType?.startsWith('grant');
  return (
    <iframe
      ref={setFrame}
      title="Web page"
      allow={mayCapture ? 'autoplay *; camera *; microphone *' : 'autoplay *'}
      style={{
        flex: 1,
        width: '100%',
        minHeight: 0,
        border: 0,
        visibility: props.isCovered ? 'hidden' : undefined,
      }}
      data-testid="web-view"
    />
  );
};
