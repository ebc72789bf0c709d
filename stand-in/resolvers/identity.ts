import type { IdentityPermissionsArgs } from 'core/gateway/schema';
import type { Call } from './call';

export const identity = {
  Query: {
    identity: (_: unknown, __: unknown, { persona }: Call) => persona.identity,
  },
  Identity: {
    permissions: (_: unknown, { filter }: IdentityPermissionsArgs, { persona }: Call) =>
      filter?.map((id) => ({ id, authorised: !persona.refused.includes(id) })),
  },
  Mutation: {
    identity: (_: unknown, __: unknown, { persona }: Call) => ({
      primeAuthorization: { actions: persona.pendingActions.map((name) => ({ name })) },
    }),
  },
};
