import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { isNetworkTrackingEnabledInDev } from 'core/gateway/networkTracking';
import { isTracingEnabled } from 'core/tracing';
import { EventAction } from 'helpers/events';
import { useCallback, useRef } from 'react';

/** Gives what to call at each change of route, so that requests are filed under the open screen. */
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
