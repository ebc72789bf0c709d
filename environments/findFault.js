const { existsSync } = require('node:fs');
const { resolve } = require('node:path');

const ADDRESS = /_(URL|ORIGIN|DOMAIN|ENDPOINT|ISSUER)$/;
const ACCOUNT_FILE = /^GOOGLE_SERVICES_/;
const PROPERTY = /^SOURCEPOINT_PROPERTY_NAME_/;
const NUMBER = /^(BUILD_NUMBER|SOURCEPOINT_(ACCOUNT|PROPERTY)_ID)/;
// The app appends paths to these values without adding or removing a slash.
const WITH_SLASH = /^(ORVO_URL_ORIGIN|BRANCH_LIVE_DOMAIN)$/;
const WITHOUT_SLASH =
  /^(ORVO_CONTENT_BASE_URL|KOVA_SERVICES_URL|OAUTH_ISSUER|SESSION_REPLAY_TAG_ORIGIN|STRETCH_BASE_URL)$/;

/** The scheme "itms-apps" opens Apple's App Store without the browser. */
const isSafe = (address, name) =>
  URL.canParse(address) &&
  (address.startsWith('https://') ||
    (name === 'APP_STORE_URL' && address.startsWith('itms-apps://')));

const liesOn = (host) => (address) => host.test(new URL(address).hostname);

/**
 * For each possible fault: the settings that it can affect, the error message, and a function that
 * detects it. The first match applies.
 */
const faults = [
  [/./, 'is empty', (text) => text.trim() === ''],
  [/./, 'belongs to the stand-in', (text) => text.includes('stand-in')],
  [ADDRESS, 'is not an https address', (text, name) => !isSafe(text, name)],
  [ADDRESS, 'points to localhost', liesOn(/(^|\.)localhost\.?$|^127(\.\d+){3}$|^\[::1]$/)],
  [ADDRESS, 'points to ".example"', liesOn(/(^|\.)example\.?$/)],
  [WITH_SLASH, 'must end in "/"', (text) => !text.endsWith('/')],
  [WITHOUT_SLASH, 'must not end in "/"', (text) => text.endsWith('/')],
  [NUMBER, 'is not a whole number', (text) => !/^[1-9]\d*$/.test(text)],
  // Other characters make the consent kit crash the app at its start.
  [
    PROPERTY,
    'may only contain letters, digits and ".:/-"',
    (text) => !/^[a-z\d.:/-]+$/i.test(text),
  ],
  [
    ACCOUNT_FILE,
    'is not the path of a file',
    (path) => !existsSync(resolve(__dirname, '..', path)),
  ],
];

/**
 * Returns why a setting does not work with real services, without revealing its value.
 * @param {string} name
 * @param {string | undefined} text
 */
function findFault(name, text) {
  if (text === undefined) return 'is missing';
  return faults.find(([names, , holds]) => names.test(name) && holds(text, name))?.[1];
}

module.exports = { ACCOUNT_FILE, findFault };
