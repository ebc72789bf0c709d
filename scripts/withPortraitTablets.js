const { withAndroidManifest } = require('expo/config-plugins');

const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';

/**
 * A config plugin that keeps the app in portrait on Android tablets, too. From Android 16 on, they
 * otherwise ignore `orientation`. This ends when the app targets API level 37.
 */
module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const [application] = project.modResults.manifest.application;
    application.property = [{ $: { 'android:name': name, 'android:value': 'true' } }];
    return project;
  });
