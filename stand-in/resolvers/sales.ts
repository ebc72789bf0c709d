import type { Call } from '../services/gateway';

export const sales = {
  Mutation: {
    sales: (_: unknown, __: unknown, { persona, salesSessionId }: Call) => ({
      journeyManagement: {
        start: { sessionId: salesSessionId, intent: { locale: persona.locale } },
      },
    }),
  },
};
