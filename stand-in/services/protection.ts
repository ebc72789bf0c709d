import { readFileSync } from 'node:fs';
import { buildSchema, graphql } from 'graphql';
import { json, type Service } from '../http';
import type { Personas } from '../personas';
import { protectionSchemaFile } from '../schemaFiles';
import type { Sessions } from '../sessions';

/** The insurer's service, which returns whether the signed-in customer has home insurance. */
export const createProtection =
  (personas: Personas, sessions: Sessions): Service =>
  async (request) => {
    const token = request.headers.get('authorization')?.replace('Bearer ', '') ?? '';
    const session = sessions.find(token);
    const persona = session && !session.isExpired && personas.find(session.personaId);
    if (!persona) return json({ message: 'Unauthorized' }, 401);

    const { query } = await request.json();
    return json(
      await graphql({
        schema: buildSchema(readFileSync(protectionSchemaFile, 'utf8')),
        source: query,
        rootValue: { policyDetails: { CustomerPolicies: { hasPolicy: persona.isInsured } } },
      }),
    );
  };
