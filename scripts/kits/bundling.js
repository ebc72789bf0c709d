const { existsSync } = require('node:fs');
const { join } = require('node:path');

/** @typedef {import('../../environments/readSettings').Build} Build */

const isPhone = (platform) => platform === 'ios' || platform === 'android';

/**
 * Returns the file that this build uses for a port, or undefined if it uses `index.ts` as usual. The
 * choice has to be made while bundling, because most kits throw on import if their native module is
 * missing.
 * @param {Build} build
 * @param {string} name
 * @param {string | null} platform
 */
function findPort({ hasKits }, name, platform) {
  if (!/^platform\/\w+$/.test(name)) return undefined;
  const folder = join(__dirname, '../../src', name);
  const files = isPhone(platform)
    ? [...(hasKits ? ['kit.ts'] : []), 'index.ts', 'simulated.ts']
    : ['index.web.ts', 'simulated.ts'];
  const chosen = files.find((file) => existsSync(join(folder, file)));
  return chosen && !chosen.startsWith('index') ? join(folder, chosen) : undefined;
}

/**
 * Throws for bundles that can only be a mistake.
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

module.exports = { findPort, refuseAccidents };
