import { readdirSync } from 'node:fs';
import type { CodegenConfig } from '@graphql-codegen/cli';
import { nameEnumMember } from './scripts/nameEnumMember';
import { schemaFiles } from './stand-in/schemaFiles';

const shared = {
  enumsAsConst: true,
  namingConvention: { enumValues: nameEnumMember },
};

const askWith = (hook: string) => ({
  fetcher: { func: `core/gateway/request#${hook}`, isReactHook: true },
});

/** Operations in the folder `homeWifi` go to the home Wi-Fi platform, all others to the main gateway. */
const wiringFor = (file: string) =>
  file.includes('/homeWifi/')
    ? { ...askWith('useCorvRequest'), reactQueryImportFrom: 'core/gateway/homeWifiHooks' }
    : askWith('useGatewayRequest');

const folder = 'src/core/operations';
const operations = readdirSync(folder, { recursive: true, encoding: 'utf8' })
  .filter((name) => name.endsWith('.graphql'))
  .map((name) => `${folder}/${name}`)
  .sort();

const config: CodegenConfig = {
  schema: schemaFiles,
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
            ...wiringFor(file),
          },
        },
      ]),
    ),
  },
};

export default config;
