const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

config.transformer.babelTransformerPath = require.resolve('react-native-svg-transformer/expo');
config.resolver.assetExts = config.resolver.assetExts.filter((ext) => ext !== 'svg');
config.resolver.sourceExts.push('svg');

// The markdown library asks for this 1.3 MB icon font, which we never show.
const unusedModules = new Set(['@react-native-vector-icons/material-design-icons']);
const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  // The gallery takes the app's place.
  if (process.env.GALLERY && name === 'app/App') {
    return context.resolveRequest(context, './gallery', platform);
  }
  if (unusedModules.has(name)) return { type: 'empty' };
  return (resolveRequest ?? context.resolveRequest)(context, name, platform);
};

module.exports = config;
