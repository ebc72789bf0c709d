import { readdirSync, readFileSync } from 'node:fs';

const folder = 'src/core/gateway';
const mainFile = 'schema.graphql';

const extensions = readdirSync(folder).filter(
  (name) => name.endsWith('.graphql') && name !== mainFile,
);

/**
 * The gateway's schema: the main file, followed by the extensions. The files are joined into one
 * string because the code generator does not read separate files in a fixed order.
 */
export const gatewaySchema = [mainFile, ...extensions.sort()]
  .map((name) => readFileSync(`${folder}/${name}`, 'utf8'))
  .join('\n');

export const protectionSchemaFile = 'src/core/protection/schema.graphql';
