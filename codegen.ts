import { readdirSync } from 'node:fs';
import { basename } from 'node:path';
import type { CodegenConfig } from '@graphql-codegen/cli';
import { nameEnumMember } from './scripts/nameEnumMember';
import { gatewaySchema, protectionSchemaFile } from './stand-in/schemaFiles';

const shared = {
  enumsAsConst: true,
  namingConvention: { enumValues: nameEnumMember },
};

const responseTypes = {
  ...shared,
  importSchemaTypesFrom: 'src/core/gateway/schema.ts',
  dedupeFragments: true,
};

const askWith = (func: string) => ({
  fetcher: { func, isReactHook: true },
  reactQueryImportFrom: 'core/gateway/cache/useQuery',
});

const isForInsurer = (file: string) => file.includes('/protection/');

/**
 * The folder of an operation determines its server: the insurer, the home Wi-Fi platform or the
 * gateway.
 */
function wiringFor(file: string) {
  if (isForInsurer(file)) {
    return askWith('core/gateway/useOrvoProtectRequest#useOrvoProtectRequest');
  }
  if (file.endsWith('/basket.graphql')) return askWith('core/gateway/request#useBasketRequest');
  if (!file.includes('/homeWifi/')) return askWith('core/gateway/request#useGatewayRequest');
  return {
    ...askWith('core/gateway/request#useCorvRequest'),
    reactQueryImportFrom: 'core/gateway/cache/homeWifiHooks',
  };
}

const folder = 'src/core/operations';
const operations = readdirSync(folder, { recursive: true, encoding: 'utf8' })
  .filter((name) => name.endsWith('.graphql'))
  .map((name) => `${folder}/${name}`)
  .sort();

const config: CodegenConfig = {
  schema: gatewaySchema,
  config: { sort: false },
  generates: {
    'src/core/gateway/schema.ts': { plugins: ['typescript'], config: shared },
    // The types of the responses that the store keeps. It cannot import them from the files below,
    // because the hooks there use the store.
    ...Object.fromEntries(
      operations
        .filter((file) => file.startsWith(`${folder}/portfolio/`))
        .map((file) => [
          `src/core/store/portfolioResponses/${basename(file, '.graphql')}.generated.ts`,
          { documents: file, plugins: ['typescript-operations'], config: responseTypes },
        ]),
    ),
    // Write the hooks to one file beside each document, so that a hub loads only its own
    // operations.
    ...Object.fromEntries(
      operations.map((file) => [
        file.replace(/\.graphql$/, '.generated.ts'),
        {
          documents: file,
          ...(isForInsurer(file) && { schema: protectionSchemaFile }),
          plugins: ['typescript-operations', 'typescript-react-query'],
          config: {
            ...responseTypes,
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
