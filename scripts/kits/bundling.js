const { existsSync } = require('node:fs');
const { join } = require('node:path');

/** @typedef {import('../../environments/readSettings').Build} Build */

const isPhone = (platform) => platform === 'ios' || platform === 'android';

/**
 * The file that takes a port's place in this build, if any. Most kits throw as soon as they are
 * imported without their native side, so the choice cannot wait until the app runs.
 * @param {Build} build
 * @param {string} name
 * @param {string | null} platform
 */
function findKit({ hasKits }, name, platform) {
  if (!hasKits || !isPhone(platform) || !/^platform\/\w+$/.test(name)) return undefined;
  const kit = join(__dirname, '../../src', name, 'kit.ts');
  return existsSync(kit) ? kit : undefined;
}

/**
 * Stops a bundle that nobody can have meant.
 * @param {Build} build
 * @param {{ platform: string | null, isRelease: boolean }} bundle
 */
function refuseAccidents({ isChosen, isProduction }, { platform, isRelease }) {
  if (isPhone(platform) && isRelease && !isChosen) {
    throw new Error(
      'A release for phones needs ENVIRONMENT, or it would be a debug build. See docs/phones.md.',
    );
  }
  if (platform === 'web' && isProduction) {
    throw new Error('Production is for phones: a web build would publish every key.');
  }
}

module.exports = { findKit, refuseAccidents };
