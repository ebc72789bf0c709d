import { readdirSync, readFileSync } from 'node:fs';

const folder = 'src/core/gateway';
const trunk = 'schema.graphql';

const subjects = readdirSync(folder).filter((name) => name.endsWith('.graphql') && name !== trunk);

/**
 * The gateway's schema: its trunk, and the files in which a subject extends it. As one text, since
 * the generator would take several files in the order in which it happens to have read them.
 */
export const gatewaySchema = [trunk, ...subjects.sort()]
  .map((name) => readFileSync(`${folder}/${name}`, 'utf8'))
  .join('\n');

export const protectionSchemaFile = 'src/core/protection/schema.graphql';
