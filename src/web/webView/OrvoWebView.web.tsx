import { environmentUrl } from 'config/urls';
import { toMirror } from 'platform/buildSettings/mirror';
import { useImperativeHandle, useRef } from 'react';
import type { OrvoWebViewProps } from './OrvoWebViewProps';

/** A page of the operator's web site. */
export function OrvoWebView({ url, ref, onNavigationChange }: OrvoWebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const canGoBack = () => getHistory(frame.current)?.canGoBack ?? false;

  useImperativeHandle(ref, () => ({
    goBack() {
      const isPossible = canGoBack();
      if (isPossible) getHistory(frame.current)?.back();
      return isPossible;
    },
  }));

  return (
    <iframe
      ref={frame}
      src={toMirror(environmentUrl(url))}
      title="Web page"
      onLoad={() => onNavigationChange?.(canGoBack())}
      style={{ flex: 1, border: 0 }}
    />
  );
}

/** Browsers hide the history of other sites' pages. */
function getHistory(frame: HTMLIFrameElement | null) {
  try {
    return frame?.contentWindow?.navigation;
  } catch {
    return undefined;
  }
}
