import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { EventAction } from 'helpers/events';
import { useEffect, useState } from 'react';
import { updateObfuscationRules } from 'web/redaction/obfuscateURL';
import { createNavigationTracker, type TrackerTools } from './createNavigationTracker';
import { useReport, useWebViewLocation } from './useReport';

type Handler<Event> = (event: Event) => void;

/** Makes a handler that calls the web view's own and then the tracker's: the same for the same. */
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

/** One tracker for the life of a web view, which never changes its place. */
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
