const { dirname, join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { readSettings } = require('./environments/readSettings');
const { findPort, refuseAccidents } = require('./scripts/kits/bundling');

const build = readSettings();
const config = getDefaultConfig(__dirname);

config.transformer.babelTransformerPath = require.resolve('react-native-svg-transformer/expo');
config.resolver.assetExts = config.resolver.assetExts.filter((ext) => ext !== 'svg');
config.resolver.sourceExts.push('svg');

// In web builds, the script of one library contains the build settings, which include the app's
// slug. Never take this script from the cache, because it would contain the settings of an earlier
// build.
const holdsSettings = (script) => script?.output?.[0]?.data.code?.includes('\\"slug\\":');
config.cacheStores = config.cacheStores.map((store) => ({
  async get(key) {
    const script = await store.get(key);
    return holdsSettings(script) ? null : script;
  },
  set: (key, script) => store.set(key, script),
  clear: () => store.clear(),
}));

// Run each module when it is first used, so that the first screen waits only for its own modules.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// The markdown library imports a 1.3 MB icon font and a code highlighter that the app never shows.
const unusedPackages = ['@react-native-vector-icons/material-design-icons', 'prism-react-renderer'];
// The markdown library's compiled scripts would load all of React Native before the first text
// appears, so use its source files.
const markdown = '@ronradtke/react-native-markdown-display';
// If an update of a library moves its file, `require.resolve` throws.
const unusedFiles = [
  // An editor for markdown, which would run before the first text appears.
  require.resolve(`${markdown}/src/lib/editor/index.ts`),
  // The image library's blurred previews come in two formats, and the app only uses the other one.
  require.resolve('expo-image/src/utils/thumbhash/thumbhash.ts'),
  // Axios only sends with `fetch` where `XMLHttpRequest` does not exist.
  require.resolve('axios/unsafe/adapters/fetch.js'),
];
// The tracer uses ten names from this package. Its index would import hundreds more, so use only the
// file that contains those ten.
const conventions = '@opentelemetry/semantic-conventions';
const stableConventions = join(dirname(require.resolve(conventions)), 'stable_attributes.mjs');
// Metro warns at each start that this package does not export its own module for browsers.
const hashes = '@noble/hashes';
const browserCrypto = join(dirname(require.resolve(`${hashes}/utils`)), 'crypto.js');
// The gallery or the benchmark can replace the app.
const entry = process.env.ENTRY;
// This condition must match `isDebugEnabled`. If it is false, the bundle contains nothing from
// `developer/`.
const { FEATURE_DEBUG_ENABLED, KOVA_BUILD_ENV } = build.settings;
const isForDevelopers = FEATURE_DEBUG_ENABLED === 'true' && KOVA_BUILD_ENV !== 'production';
const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  refuseAccidents(build, { platform, isRelease: context.dev === false });
  const port = findPort(build, name, platform);
  if (port) return { type: 'sourceFile', filePath: port };
  if (name === 'app/App' && entry) return context.resolveRequest(context, `./${entry}`, platform);
  if (unusedPackages.includes(name)) return { type: 'empty' };
  if (name.startsWith('developer/') && !isForDevelopers) return { type: 'empty' };
  if (name === conventions) return { type: 'sourceFile', filePath: stableConventions };
  if (name === `${hashes}/crypto`) return { type: 'sourceFile', filePath: browserCrypto };
  if (name === markdown) name = `${markdown}/src/index.tsx`;
  // The markdown library decodes HTML entities, but never encodes any.
  if (name === 'entities') name = 'entities/lib/decode.js';
  // Without this, the bundle would contain the library twice: once for `import` and once for
  // `require`.
  if (name === 'immer') context = { ...context, isESMImport: true };
  const found = (resolveRequest ?? context.resolveRequest)(context, name, platform);
  return unusedFiles.includes(found.filePath) ? { type: 'empty' } : found;
};

module.exports = config;
