import { useRef } from 'react';
import { Platform } from 'react-native';
import type { HttpError, PageEvent, WebFrameProps } from './port';

const isSamePage = (url: string, other: string) => url.split('#')[0] === other.split('#')[0];

/**
 * Android reports the HTTP error of a page before its start, and the end of a load even if the app has
 * refused it. Returns handlers that report loads as an iPhone does.
 */
export function useLoadEvents(frame: WebFrameProps): WebFrameProps {
  const earlyError = useRef<HttpError>(undefined);
  /** The addresses that the app has refused since the last start of a page. */
  const refused = useRef(new Set<string>());
  if (Platform.OS !== 'android') return frame;

  const unlessRefused =
    <Event extends PageEvent>(report: (event: Event) => void) =>
    (event: Event) =>
      refused.current.has(event.url) || report(event);

  return {
    ...frame,
    onShouldStartLoad(request) {
      const mayStart = frame.onShouldStartLoad(request);
      if (!mayStart) refused.current.add(request.url);
      return mayStart;
    },
    onHttpError(error) {
      earlyError.current = error;
    },
    onLoadStart(page) {
      // Android does not wait long for the app's answer, so it may load the page nevertheless.
      refused.current.clear();
      frame.onLoadStart(page);
      const error = earlyError.current;
      earlyError.current = undefined;
      // A download has an error, but never starts.
      if (error && isSamePage(page.url, error.url)) frame.onHttpError(error);
    },
    onLoadEnd: unlessRefused(frame.onLoadEnd),
    onNavigationStateChange: unlessRefused(frame.onNavigationStateChange),
  };
}
