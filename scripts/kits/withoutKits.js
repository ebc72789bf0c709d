const { withPodfile, withSettingsGradle } = require('expo/config-plugins');

// The package of this config plugin is also an Expo module. If it were linked, it would also link
// the kit of the link service.
const excluded = "['@config-plugins/react-native-branch']";

const replacing = (line, replacement) => (config) => {
  const file = config.modResults;
  if (file.contents.includes(excluded)) return config;
  if (!line.test(file.contents)) throw new Error(`${file.path} has no line like ${line}`);
  file.contents = file.contents.replace(line, replacement);
  return config;
};

const inPodfile = replacing(/use_expo_modules!$/m, `$&(exclude: ${excluded})`);
const inGradle = replacing(
  /^expoAutolinking\.useExpoModules\(\)/m,
  `expoAutolinking.exclude = ${excluded}\n$&`,
);

/**
 * A config plugin for builds without kits. It excludes the packages that react-native.config.js
 * cannot exclude, because Expo links its modules separately.
 */
module.exports = (config) => withSettingsGradle(withPodfile(config, inPodfile), inGradle);
