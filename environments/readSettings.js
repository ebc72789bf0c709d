const { existsSync, readFileSync } = require('node:fs');
const { ACCOUNT_FILE, findFault } = require('./findFault');
const production = require('./production.json');

/** @typedef {Record<string, string | undefined>} Texts */

/** What the kits need, in whichever environment they are switched on. */
const kitSettings = Object.keys(production).filter((name) =>
  /^(GOOGLE_SERVICES_|ADOBE_APP_ID|BRANCH_KEY|SOURCEPOINT_|AIRSHIP_|UA_HASH_KEY)/.test(name),
);

/** A release does without experiments, and without the services for which no package exists. */
const isOptional = (name) =>
  /^(KOVA_EXPERIMENTAL_FEATURES|LIVE_PERSON_|MEDALLIA_|ZEO_COLLECT_)/.test(name);

/** @returns {Record<string, string | null>} `null` is for the shell to fill. */
function readEnvironment(name) {
  const file = `${__dirname}/${name}.json`;
  if (!existsSync(file)) throw new Error(`ENVIRONMENT "${name}" has no file in environments/`);
  return JSON.parse(readFileSync(file, 'utf8'));
}

/**
 * The settings of the environment that the shell names. A variable of the same name in the shell
 * wins, but a release takes only those that its file leaves open. Throws one list of all faults.
 * @param {Texts} shell
 */
function readSettings(shell = process.env) {
  const environment = shell.ENVIRONMENT || 'local';
  const written = readEnvironment(environment);
  const isProduction = written.KOVA_BUILD_ENV === 'production';
  const read = (name) =>
    (isProduction ? (written[name] ?? shell[name]) : (shell[name] ?? written[name])) ?? undefined;

  const hasKits = read('VENDOR_KITS') === 'true';
  const open = Object.keys(written).filter((name) => written[name] === null);
  const asked = [...new Set([...open, ...(hasKits ? kitSettings : [])])];
  const isLeftOut = (name) => open.includes(name) && isOptional(name) && !read(name);

  const faults = asked
    .filter((name) => !isLeftOut(name))
    .flatMap((name) => {
      const fault = findFault(name, read(name));
      return fault ? `\n  ${name} ${fault}` : [];
    });
  if (faults.length > 0) {
    throw new Error(`"${environment}" cannot be built. See docs/phones.md.${faults.join('')}\n`);
  }

  const names = [...Object.keys(written), ...asked].filter((name) => !isLeftOut(name));
  /** @returns {Texts} */
  const pick = (isWanted) =>
    Object.fromEntries(names.filter(isWanted).map((name) => [name, read(name)]));

  return {
    /** What the app is handed. */
    settings: pick((name) => !ACCOUNT_FILE.test(name)),
    accountFiles: pick((name) => ACCOUNT_FILE.test(name)),
    hasKits,
    isProduction,
    /** False when "local" is only the default. */
    isChosen: Boolean(shell.ENVIRONMENT),
  };
}

/** @typedef {ReturnType<typeof readSettings>} Build */

module.exports = { readSettings };
