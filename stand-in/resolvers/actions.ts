import type { QueryActionsArgs } from 'core/gateway/schema';
import type { Call } from './call';

export const actions = {
  Query: {
    actions(_: unknown, { context }: QueryActionsArgs, { persona }: Call) {
      if (context !== 'smartHome') return [];
      return [{ name: `display-protect-${persona.isInsured ? 'manage' : 'prospect'}-tile` }];
    },
  },
};
