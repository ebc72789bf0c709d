import { useDataLayer } from 'core/dataLayer/useDataLayer';
import type { Caller } from 'core/portfolio/fetchOffers';
import { useOAuth2 } from 'core/session/useOAuth2';

/** Returns the functions with which thunks refresh the access token and emit events. */
export const useCaller = (): Caller => ({
  refresh: useOAuth2().refresh,
  emitEvent: useDataLayer().emitEvent,
});
