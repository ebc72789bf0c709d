const { withMod } = require('expo/config-plugins');

/**
 * A config plugin that places the logo of the iPhone's splash screen where our own splash screen
 * starts. By default, it is in the middle, and would jump up. Must come before `expo-splash-screen`.
 */
module.exports = (config) =>
  withMod(config, {
    platform: 'ios',
    mod: 'splashScreenStoryboard',
    action(project) {
      const [{ scene }] = project.modResults.document.scenes;
      const [{ view }] = scene[0].objects[0].viewController;
      const { constraint } = view[0].constraints[0];
      const { $: vertical } = constraint.find(({ $ }) => $.firstAttribute === 'centerY');
      // A quarter of the screen's height, plus half of the logo's height.
      Object.assign(vertical, { multiplier: '0.5', constant: '27' });
      return project;
    },
  });
