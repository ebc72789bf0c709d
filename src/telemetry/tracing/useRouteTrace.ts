import { isTracingEnabled } from 'core/dataLayer/tracing';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { isNetworkTrackingEnabledInDev } from 'core/gateway/networkTracking';
import { EventAction } from 'helpers/events';
import { useCallback, useRef } from 'react';

/**
 * Returns a callback for route changes. It starts a trace for the new screen, so that the screen's
 * requests belong to that trace.
 */
export function useRouteTrace() {
  const { startTrace, endTrace, emitEvent } = useDataLayer();
  const screenTrace = useRef<string>(undefined);

  return useCallback(
    (routeName?: string, previousRouteName?: string) => {
      if (isTracingEnabled()) {
        if (screenTrace.current) endTrace(screenTrace.current);
        const location = routeName ?? 'Unknown screen';
        screenTrace.current = startTrace(EventAction.SCREEN_NAVIGATE, location, undefined, true);
      }
      if (routeName && isNetworkTrackingEnabledInDev()) {
        emitEvent(EventAction.NETWORK_METRICS_NAVIGATE, routeName, { previousRouteName });
      }
    },
    [startTrace, endTrace, emitEvent],
  );
}
