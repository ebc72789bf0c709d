const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const portraitOnTablets = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';
const takePhoto = 'android.media.action.IMAGE_CAPTURE';

/** A config plugin for what no setting of Expo's changes in Android's manifest. */
module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const [{ intent }] = project.modResults.manifest.queries;
    const [application] = project.modResults.manifest.application;
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);

    // From Android 11 on, web pages otherwise do not find the camera app. If a page accepts only new
    // photos, nothing happens when the customer presses its button.
    intent.push({ action: [{ $: { 'android:name': takePhoto } }] });

    // Otherwise, tablets ignore `orientation` from Android 16 on. This ends when the app targets API
    // level 37.
    application.property = [{ $: { 'android:name': portraitOnTablets, 'android:value': 'true' } }];

    // All texts are in English, but phones in Arabic, Hebrew, Persian or Urdu would mirror the dialogs
    // and, from React Native 0.88 on, all screens. There, a carousel would select another item than the
    // one in the middle, and a toggle that is off would look as if it were on.
    application.$['android:supportsRtl'] = 'false';

    // The manifests of some libraries say the opposite. The build fails unless ours overrides them.
    application.$['tools:replace'] = 'android:allowBackup,android:supportsRtl';

    // Otherwise, Android recreates the activity, and the app starts again on Home. This happens when the
    // customer changes the text size or chooses bold text in the settings, and each time a Bluetooth
    // keyboard connects or falls asleep ("navigation"). React Native lays out the open screen anew.
    activity['android:configChanges'] += '|fontScale|fontWeightAdjustment|navigation';
    return project;
  });
