import { withoutSecrets } from 'helpers/describeFailure';
import { EventAction } from 'helpers/events';
import { EventType } from 'helpers/logKeys';
import type {
  HttpError,
  LoadError,
  MessageEvent,
  NavigationEvent,
  PageEvent,
} from 'platform/webFrame/port';
import { Platform } from 'react-native';
import { redactAddress } from 'telemetry/redaction/redactAddress';
import { parseMessage } from '../bridge/messages';
import type { Report } from './useReport';

export type TrackerTools = {
  report: Report;
  startLoadTrace(payload: { url: string }): string;
  endTrace(traceId: string): void;
};

/**
 * Reports how long pages load, where the customer goes and what fails. All reported addresses are
 * without secrets.
 */
export function createNavigationTracker({ report, startLoadTrace, endTrace }: TrackerTools) {
  const startTime = Date.now();
  /** Maps a page's full address to the id of its trace. */
  const traces = new Map<string, string>();
  let uri: string | undefined;
  let lastVisit: { url: string; navigateToTimestamp: number } | undefined;

  function endLoadTrace(address: string) {
    const traceId = traces.get(address);
    if (traceId !== undefined) endTrace(traceId);
    return traces.delete(address);
  }

  function leaveLastPage() {
    if (!lastVisit) return;
    const duration = Date.now() - lastVisit.navigateToTimestamp;
    report(EventAction.WEBVIEW_NAVIGATE_FROM, { duration, url: redactAddress(lastVisit.url) });
  }

  function reportFailure(action: string, address: string, details?: Record<string, string>) {
    const url = redactAddress(address);
    report(action, url ? { url, ...details } : { message: 'Uri was invalid' });
  }

  const reportInvalidMessage = (message: string) =>
    report(EventType.APP_WEBVIEW_HTTP_ERROR, { message });

  return {
    onLoadStart({ url: address, loading }: PageEvent) {
      const url = redactAddress(address);
      if (!url) return;
      endLoadTrace(address);
      traces.set(address, startLoadTrace({ url }));
      if (!loading) endLoadTrace(address);
      uri = address;
    },

    onLoadEnd({ url: address }: PageEvent) {
      const url = redactAddress(address);
      if (!url) return;
      uri = address;
      if (!endLoadTrace(address)) return;
      report(EventAction.WEBVIEW_LOAD, { duration: Date.now() - startTime, url });
    },

    onNavigationStateChange({ url: address, navigationType }: NavigationEvent) {
      const url = redactAddress(address);
      if (!url) return;
      uri = address;
      if (!navigationType || url === lastVisit?.url) return;
      leaveLastPage();
      report(EventAction.WEBVIEW_NAVIGATE_TO, { url, navigationType });
      lastVisit = { url, navigateToTimestamp: Date.now() };
    },

    /**
     * Android does not report when a page changes its own address, so pages send the new one in a
     * message.
     */
    onMessage({ data }: MessageEvent) {
      if (Platform.OS !== 'android') return;
      try {
        const { url } = parseMessage(data).context;
        if (typeof url === 'string' && url.trim()) uri = url.trim();
        else reportInvalidMessage('Message sent from webview did not include a URL');
      } catch {
        reportInvalidMessage('Message sent from webview was not valid JSON');
      }
    },

    onError: ({ url, domain = 'Unknown', code, description }: LoadError) =>
      reportFailure(EventType.APP_WEBVIEW_LOAD_ERROR, url, {
        domain,
        code: String(code),
        description: withoutSecrets(description),
      }),

    onHttpError: ({ url, statusCode, description }: HttpError) =>
      reportFailure(EventType.APP_WEBVIEW_HTTP_ERROR, url, {
        statusCode: String(statusCode),
        description,
      }),

    onContentProcessDidTerminate: ({ url }: { url: string }) =>
      reportFailure(EventType.APP_WEBVIEW_CONTENT_PROCESS_TERMINATED, url),

    close() {
      leaveLastPage();
      const url = redactAddress(uri);
      if (url) report(EventAction.WEBVIEW_SESSION_ENDED, { duration: Date.now() - startTime, url });
    },
  };
}
