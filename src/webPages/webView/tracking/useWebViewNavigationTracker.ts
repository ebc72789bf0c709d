import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { EventAction } from 'helpers/events';
import { useEffect, useState } from 'react';
import { updateObfuscationRules } from 'telemetry/redaction/redactAddress';
import { createNavigationTracker, type TrackerTools } from './createNavigationTracker';
import { useReport, useWebViewLocation } from './useReport';

type Handler<Event> = (event: Event) => void;

/**
 * Returns a function that adds tracking to a handler. The same handler always gets the same
 * wrapper.
 */
function memoise<Event>(track: Handler<Event>) {
  let last: { own: Handler<Event>; wrapper: Handler<Event> } | undefined;
  return (own: Handler<Event>) => {
    if (last?.own !== own) {
      const wrapper = (event: Event) => {
        own(event);
        track(event);
      };
      last = { own, wrapper };
    }
    return last.wrapper;
  };
}

function createTracker(tools: TrackerTools) {
  const tracker = createNavigationTracker(tools);
  return {
    ...tracker,
    loadStart: memoise(tracker.onLoadStart),
    loadEnd: memoise(tracker.onLoadEnd),
    navigationStateChange: memoise(tracker.onNavigationStateChange),
    error: memoise(tracker.onError),
    httpError: memoise(tracker.onHttpError),
    contentProcessDidTerminate: memoise(tracker.onContentProcessDidTerminate),
  };
}

/** Creates one tracker for the lifetime of a web view, whose location never changes. */
export function useWebViewNavigationTracker() {
  const { startTrace, endTrace } = useDataLayer();
  const location = useWebViewLocation();
  const report = useReport();
  const [tracker] = useState(() =>
    createTracker({
      report,
      startLoadTrace: (payload) =>
        startTrace(EventAction.WEBVIEW_LOAD, location, undefined, undefined, payload),
      endTrace,
    }),
  );

  useEffect(() => {
    updateObfuscationRules();
    return tracker.close;
  }, [tracker]);

  return tracker;
}
