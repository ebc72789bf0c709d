const {
  AndroidConfig,
  withAndroidManifest,
  withProjectBuildGradle,
} = require('expo/config-plugins');

// Some kits ask for Android's versions by names of their own. Left without an answer they take
// versions too old for React Native's libraries, and the build stops.
const versions = `
ext.compileSdk = ext.compileSdkVersion
ext.SimCardsManager_compileSdkVersion = ext.compileSdkVersion
ext.SimCardsManager_minSdkVersion = ext.minSdkVersion
`;

const compiledAlike = (config) =>
  withProjectBuildGradle(config, (project) => {
    const file = project.modResults;
    if (!file.contents.includes(versions)) file.contents += versions;
    return project;
  });

// A kit that wants backups would stop the build too: the chat's is known for it.
const withoutBackups = (config) =>
  withAndroidManifest(config, (project) => {
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    app.$['tools:replace'] = 'android:allowBackup';
    return project;
  });

/** A config plugin: where a kit and the app differ about Android, the app is right. */
module.exports = (config) => withoutBackups(compiledAlike(config));
