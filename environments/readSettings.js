const { existsSync, readFileSync } = require('node:fs');
const { ACCOUNT_FILE, findFault } = require('./findFault');
const production = require('./production.json');

/** @typedef {Record<string, string | undefined>} Texts */

/** The settings that the kits need in every environment. */
const kitSettings = Object.keys(production).filter((name) =>
  /^(GOOGLE_SERVICES_|ADOBE_APP_ID|BRANCH_KEY|SOURCEPOINT_|AIRSHIP_|UA_HASH_KEY)/.test(name),
);

/**
 * True for settings that a release can do without: those for experiments, and those for services
 * whose kit has no package.
 */
const isOptional = (name) =>
  /^(KOVA_EXPERIMENTAL_FEATURES|LIVE_PERSON_|MEDALLIA_|ZEO_COLLECT_)/.test(name);

/** @returns {Record<string, string | null>} Settings that are `null` come from the shell. */
function readEnvironment(name) {
  const file = `${__dirname}/${name}.json`;
  if (!existsSync(file)) throw new Error(`ENVIRONMENT "${name}" has no file in environments/`);
  return JSON.parse(readFileSync(file, 'utf8'));
}

/**
 * Returns the settings of the environment that is named in `ENVIRONMENT`. An environment variable
 * overrides the setting of the same name. In production, it does so only if the setting is `null`
 * in the file. Throws a single error that lists all faults.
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
    /** The settings that the app receives. */
    settings: pick((name) => !ACCOUNT_FILE.test(name)),
    accountFiles: pick((name) => ACCOUNT_FILE.test(name)),
    hasKits,
    isProduction,
    /** False if "local" is only the default. */
    isChosen: Boolean(shell.ENVIRONMENT),
  };
}

/** @typedef {ReturnType<typeof readSettings>} Build */

module.exports = { readSettings };
