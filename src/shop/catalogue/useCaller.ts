import { useDataLayer } from 'core/dataLayer/useDataLayer';
import type { Caller } from 'core/portfolio/createPortfolioThunk';
import { useOAuth2 } from 'core/session/useOAuth2';

/** What the store's own fetches must be handed, to renew a token and to tell of it. */
export const useCaller = (): Caller => ({
  refresh: useOAuth2().refresh,
  emitEvent: useDataLayer().emitEvent,
});
