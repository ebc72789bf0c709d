import { readdirSync } from 'node:fs';
import type { CodegenConfig } from '@graphql-codegen/cli';
import { nameEnumMember } from './scripts/nameEnumMember';

const schema = 'src/core/gateway/schema.graphql';

const shared = {
  enumsAsConst: true,
  namingConvention: { enumValues: nameEnumMember },
};

/** Operations in the folder `homeWifi` go to the home Wi-Fi platform, all others to the main gateway. */
const requestHookFor = (file: string) =>
  file.includes('/homeWifi/') ? 'useCorvRequest' : 'useGatewayRequest';

const folder = 'src/core/operations';
const operations = readdirSync(folder, { recursive: true, encoding: 'utf8' })
  .filter((name) => name.endsWith('.graphql'))
  .map((name) => `${folder}/${name}`)
  .sort();

const config: CodegenConfig = {
  schema,
  config: { sort: false },
  generates: {
    'src/core/gateway/schema.ts': { plugins: ['typescript'], config: shared },
    // One file of hooks beside each document, so that a hub loads only its own operations.
    ...Object.fromEntries(
      operations.map((file) => [
        file.replace(/\.graphql$/, '.generated.ts'),
        {
          documents: file,
          plugins: ['typescript-operations', 'typescript-react-query'],
          config: {
            ...shared,
            importSchemaTypesFrom: 'src/core/gateway/schema.ts',
            dedupeFragments: true,
            reactQueryVersion: 5,
            exposeQueryKeys: true,
            exposeMutationKeys: true,
            exposeDocument: true,
            fetcher: { func: `core/gateway/request#${requestHookFor(file)}`, isReactHook: true },
          },
        },
      ]),
    ),
  },
};

export default config;
