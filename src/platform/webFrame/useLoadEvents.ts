import { useRef } from 'react';
import { Platform } from 'react-native';
import type { HttpError, PageEvent, WebFrameProps } from './port';

const isSamePage = (url: string, other: string) => url.split('#')[0] === other.split('#')[0];

/**
 * Android reports the HTTP error of a page before its start. It also reports the end of loads that never
 * started, for example because the app has refused them. Returns handlers that report loads as an
 * iPhone does.
 */
export function useLoadEvents(frame: WebFrameProps): WebFrameProps {
  const earlyError = useRef<HttpError>(undefined);
  /** The address of the last page that has started or failed. */
  const latestUrl = useRef<string>(undefined);
  if (Platform.OS !== 'android') return frame;

  const ifStarted =
    <Event extends PageEvent>(report: (event: Event) => void) =>
    (event: Event) =>
      event.url === latestUrl.current && report(event);

  return {
    ...frame,
    onHttpError(error) {
      latestUrl.current = error.url;
      earlyError.current = error;
    },
    onError(error) {
      latestUrl.current = error.url;
      frame.onError(error);
    },
    onLoadStart(page) {
      latestUrl.current = page.url;
      frame.onLoadStart(page);
      const error = earlyError.current;
      earlyError.current = undefined;
      // A download has an error, but never starts.
      if (error && isSamePage(page.url, error.url)) frame.onHttpError(error);
    },
    onLoadEnd: ifStarted(frame.onLoadEnd),
    onNavigationStateChange: ifStarted(frame.onNavigationStateChange),
  };
}
