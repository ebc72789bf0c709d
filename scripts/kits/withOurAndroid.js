const {
  AndroidConfig,
  withAndroidManifest,
  withProjectBuildGradle,
} = require('expo/config-plugins');

// Some kits read the Android SDK versions from variables with these names. Without the variables,
// the kits use versions that are too old for React Native's libraries, and the build fails.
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
    // The chat kit's manifest allows backups and ours does not. The build fails unless our manifest
    // overrides the kit's.
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    app.$['tools:replace'] = 'android:allowBackup';

    // Only a few web pages use this hardware. If it were required, the store would hide the app
    // from devices without it.
    project.modResults.manifest['uses-feature'] = ['camera', 'camera.autofocus', 'microphone'].map(
      (name) => ({
        $: { 'android:name': `android.hardware.${name}`, 'android:required': 'false' },
      }),
    );
    return project;
  });

/**
 * A config plugin that resolves conflicts between the kits, the store's rules and our Android
 * project.
 */
module.exports = (config) => described(compiledAlike(config));
