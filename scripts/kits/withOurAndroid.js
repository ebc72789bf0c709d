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

const described = (config) =>
  withAndroidManifest(config, (project) => {
    // A kit that wants backups would stop the build too: the chat's is known for it.
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    app.$['tools:replace'] = 'android:allowBackup';

    // Otherwise the store hides the app from a device that lacks what a few web pages use.
    project.modResults.manifest['uses-feature'] = ['camera', 'camera.autofocus', 'microphone'].map(
      (name) => ({
        $: { 'android:name': `android.hardware.${name}`, 'android:required': 'false' },
      }),
    );
    return project;
  });

/** A config plugin for a release on Android, where kits and store have ideas of their own. */
module.exports = (config) => described(compiledAlike(config));
