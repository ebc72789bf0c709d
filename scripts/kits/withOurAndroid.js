const {
  AndroidConfig,
  withAndroidManifest,
  withProjectBuildGradle,
} = require('expo/config-plugins');

// Some kits look up Android's versions under other names. If these are missing, they use versions
// that are too old for React Native's libraries, and the build fails.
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
    // The build also fails if a kit's manifest allows backups, as the chat kit's does. Override it.
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    app.$['tools:replace'] = 'android:allowBackup';

    // Without this, the store hides the app from devices that lack hardware which only a few web
    // pages use.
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
