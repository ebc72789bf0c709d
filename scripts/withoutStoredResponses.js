const { withAppDelegate } = require('expo/config-plugins');

const start = '    let delegate = ReactNativeDelegate()\n';

const setting = '    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0)\n';

/**
 * A config plugin that turns off the HTTP cache on iOS, which could store the customer's tokens
 * unencrypted. Unlike Android, iOS is not known to respect the "no-store" of a request.
 */
module.exports = (config) =>
  withAppDelegate(config, (project) => {
    const file = project.modResults;
    if (!file.contents.includes(setting)) {
      file.contents = file.contents.replace(start, setting + start);
    }
    return project;
  });
