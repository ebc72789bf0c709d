import type { RagStatusType } from 'core/gateway/schema';
import type { Persona } from '../personas/persona';
import type { Call } from '../services/gateway';

const fourMinutes = 4 * 60 * 1000;

/** By customer id; everyone else's services run well. */
const troubles: Record<string, RagStatusType> = { niamh: 'AMBER', carys: 'RED', moira: 'GREY' };

/** Whoever holds nothing has nothing to check. */
export const getServiceStatus = ({ id, me }: Persona): RagStatusType =>
  me.portfolio?.products?.length ? (troubles[id] ?? 'GREEN') : 'GREY';

export const serviceCheck = {
  Customer: {
    serviceCheck: (_: unknown, __: unknown, { persona }: Call) => ({
      timestamp: new Date(Date.now() - fourMinutes).toISOString(),
      ragStatus: getServiceStatus(persona),
    }),
  },
};
