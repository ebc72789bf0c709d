import type { RagStatusType } from 'core/gateway/schema';
import type { Persona } from '../personas/persona';
import type { Call } from './call';

const fourMinutes = 4 * 60 * 1000;

/**
 * Returns the service status. It is grey if there is nothing to check, because the customer has no
 * product or has not set up the hub.
 */
export const getServiceStatus = ({ serviceStatus, me, home }: Persona): RagStatusType =>
  me.portfolio?.products?.length && home?.isActivated !== false ? serviceStatus : 'GREY';

export const serviceCheck = {
  Customer: {
    serviceCheck: (_: unknown, __: unknown, { persona }: Call) => ({
      timestamp: new Date(Date.now() - fourMinutes).toISOString(),
      ragStatus: getServiceStatus(persona),
    }),
  },
};
