const { withAppDelegate } = require('expo/config-plugins');
const addCode = require('./addCode');

const setting = `
    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0)`;

/**
 * A config plugin that turns off the HTTP cache on iOS, which could store the customer's tokens
 * unencrypted. Unlike Android, iOS is not known to respect the "no-store" of a request.
 */
module.exports = (config) =>
  withAppDelegate(config, addCode(/didFinishLaunchingWithOptions[^{]*{/, setting));
