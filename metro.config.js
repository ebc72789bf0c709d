const { dirname, join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { readSettings } = require('./environments/readSettings');
const { findKit, refuseAccidents } = require('./scripts/kits/bundling');

const build = readSettings();
const config = getDefaultConfig(__dirname);

config.transformer.babelTransformerPath = require.resolve('react-native-svg-transformer/expo');
config.resolver.assetExts = config.resolver.assetExts.filter((ext) => ext !== 'svg');
config.resolver.sourceExts.push('svg');

// On the web the build settings are written into a library's script, with the app's slug. Taken
// from the cache, that script would keep the settings of an earlier build.
const holdsSettings = (script) => script?.output?.[0]?.data.code?.includes('\\"slug\\":');
config.cacheStores = config.cacheStores.map((store) => ({
  async get(key) {
    const script = await store.get(key);
    return holdsSettings(script) ? null : script;
  },
  set: (key, script) => store.set(key, script),
  clear: () => store.clear(),
}));

// Modules run when they are first used, so the first screen waits only for its own.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// The markdown library asks for a 1.3 MB icon font and a code highlighter, which we never show.
const unusedModules = new Set([
  '@react-native-vector-icons/material-design-icons',
  'prism-react-renderer',
]);
// The tracer takes ten names from this package, whose index would bring a thousand more.
const conventions = '@opentelemetry/semantic-conventions';
const stableConventions = join(dirname(require.resolve(conventions)), 'stable_attributes.mjs');
// Its compiled scripts would run all of React Native before the first text.
const markdown = '@ronradtke/react-native-markdown-display';
// The gallery or the benchmark can take the app's place.
const entry = process.env.ENTRY;
// The rule of `isDebugEnabled`: where it does not hold, the scripts have nothing of `developer/`.
const { FEATURE_DEBUG_ENABLED, KOVA_BUILD_ENV } = build.settings;
const isForDevelopers = FEATURE_DEBUG_ENABLED === 'true' && KOVA_BUILD_ENV !== 'production';
const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  refuseAccidents(build, { platform, isRelease: context.dev === false });
  const kit = findKit(build, name, platform);
  if (kit) return { type: 'sourceFile', filePath: kit };
  if (name === 'app/App' && entry) return context.resolveRequest(context, `./${entry}`, platform);
  if (unusedModules.has(name)) return { type: 'empty' };
  if (name.startsWith('developer/') && !isForDevelopers) return { type: 'empty' };
  if (name === conventions) return { type: 'sourceFile', filePath: stableConventions };
  if (name === markdown) name = `${markdown}/src/index.tsx`;
  // Otherwise it comes twice, once for each way of asking for it.
  if (name === 'immer') context = { ...context, isESMImport: true };
  return (resolveRequest ?? context.resolveRequest)(context, name, platform);
};

module.exports = config;
