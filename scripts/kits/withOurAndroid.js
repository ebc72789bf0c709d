const {
  AndroidConfig,
  withAndroidManifest,
  withAppBuildGradle,
  withProjectBuildGradle,
} = require('expo/config-plugins');
const addCode = require('../addCode');

// Some kits read the Android SDK versions from variables with these names. Without the variables,
// the kits use versions that are too old for React Native's libraries, and the build fails.
const versions = `
ext.compileSdk = ext.compileSdkVersion
ext.SimCardsManager_compileSdkVersion = ext.compileSdkVersion
ext.SimCardsManager_minSdkVersion = ext.minSdkVersion
`;

// The consent kit uses Java's time classes, which Android 7 lacks. Without them, the app would crash
// there at its start.
const timeClasses = `
android {
    compileOptions {
        coreLibraryDesugaringEnabled true
    }
}
dependencies {
    coreLibraryDesugaring 'com.android.tools:desugar_jdk_libs:2.1.5'
}
`;

const compiledAlike = (config) => withProjectBuildGradle(config, addCode(/$/, versions));
const onAndroid7 = (config) => withAppBuildGradle(config, addCode(/$/, timeClasses));

const described = (config) =>
  withAndroidManifest(config, (project) => {
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);

    // Otherwise, each push message to a closed app would run all our scripts in the background. No
    // screen would use the event, but the scripts would send a log entry with the customer's id.
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      app,
      'com.urbanairship.reactnative.ALLOW_HEADLESS_JS_TASK_BEFORE_MODULE',
      'false',
    );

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
module.exports = (config) => described(onAndroid7(compiledAlike(config)));
