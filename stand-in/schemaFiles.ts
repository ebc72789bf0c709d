import { readdirSync } from 'node:fs';

const folder = 'src/core/gateway';
const trunk = 'schema.graphql';

const subjects = readdirSync(folder).filter((name) => name.endsWith('.graphql') && name !== trunk);

/** The gateway's schema: its trunk, and the files in which a subject extends it. */
export const schemaFiles = [trunk, ...subjects.sort()].map((name) => `${folder}/${name}`);

export const protectionSchemaFile = 'src/core/protection/schema.graphql';
