const { withMainActivity, withMod } = require('expo/config-plugins');
const addCode = require('./addCode');

const exit = `
    // If the customer leaves the app while it starts, Android 12 and 13 can crash the app or leave the
    // splash screen on top of it for good. This only happens if the app animates the end of the splash
    // screen, as Expo does. So let Android remove it.
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.S) splashScreen.clearOnExitAnimationListener()`;

const endedByAndroid = (config) => withMainActivity(config, addCode(/super\.onCreate\(.*\)/, exit));

/** Places the logo where `getLogoMovement` starts. By default, it is in the middle. */
const placedOnIPhones = (config) =>
  withMod(config, {
    platform: 'ios',
    mod: 'splashScreenStoryboard',
    action(project) {
      const [{ scene }] = project.modResults.document.scenes;
      const [screen] = scene[0].objects[0].viewController[0].view;
      const [logo] = screen.subviews[0].imageView;
      const relate = (firstAttribute, multiplier, secondAttribute = firstAttribute) => {
        const items = { firstItem: logo.$.id, secondItem: screen.$.id };
        const id = `logo-${firstAttribute}`;
        return { $: { id, ...items, firstAttribute, secondAttribute, multiplier } };
      };
      screen.constraints[0].constraint = [
        relate('centerX', '1'),
        relate('width', '0.225'),
        relate('top', '0.25', 'bottom'),
      ];
      // The picture is a square. Cut off the empty space above and below the logo.
      const shape = { firstAttribute: 'width', secondItem: logo.$.id, secondAttribute: 'height' };
      logo.constraints = [
        { constraint: [{ $: { id: 'logo-shape', ...shape, multiplier: '1.633' } }] },
      ];
      logo.$.contentMode = 'scaleAspectFill';
      return project;
    },
  });

/**
 * A config plugin for the system's splash screen. Without it, the logo of an iPhone would jump when
 * our own splash screen appears. Must come before `expo-splash-screen`.
 */
module.exports = (config) => endedByAndroid(placedOnIPhones(config));
