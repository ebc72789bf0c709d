import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { object, type StringSchema, string } from 'yup';

const texts = wifiSettings.manageWifi;

const limits = { ssid: { min: 1, max: 32 }, password: { min: 8, max: 64 } };

// biome-ignore format: the order matters, because the message names the first phrase that matches
const reservedPhrases = [
  'CORVANE PUBLIC', 'CORV', 'OUT OF SERVICE', 'PANO WIFI', 'PANORAMIC', 'PANORAMIC WIFI',
  'SHAW GO', 'SHAW MOBILE HOTSPOT', 'SHAW GUEST', 'SHAW PASSPOINT', 'SHAW OPEN', 'SPECTRUM WIFI',
  'COX WIFI', 'CORVANE', 'OPTIMUM WIFI', 'TWC WIFI', 'CABLE WIFI', 'CORVANE WIFI',
];
const reservedPrefixes = ['VLHS-', 'SHS-', 'RSHM-', 'CHL-', 'CORVSETUP-', 'CVHS-', 'CVH-'];

/** A value is invalid if it matches the pattern. */
type Rule = { pattern: RegExp; message: string };

/** Returns false for an empty value, which the rule for required fields reports. */
export const regexTest = (value: string | undefined, pattern: RegExp) =>
  !!value && pattern.test(value);

const withRules = <Schema extends StringSchema>(schema: Schema, rules: readonly Rule[]) =>
  rules.reduce(
    (checked, { pattern, message }) =>
      checked.test(message, message, (value) => !regexTest(value, pattern)),
    schema,
  );

const printableAscii: Rule = { pattern: /[^ -~]/, message: texts.asciiError };
const includesWhitespace: Rule = { pattern: /\s/, message: texts.passwordError.hasSpace };
const leadingSpace: Rule = { pattern: /^\s/, message: texts.prefixError(texts.emptySpace) };

/** Finds the phrase even if there are spaces or symbols between its letters. */
const phraseRule = (phrase: string): Rule => ({
  pattern: new RegExp([...phrase.replaceAll(' ', '')].join('[^a-z0-9]*'), 'i'),
  message: texts.blacklistError(phrase),
});

const prefixRule = (prefix: string): Rule => ({
  pattern: new RegExp(`^${prefix}`, 'i'),
  message: texts.prefixError(prefix),
});

// A field shows the message of the first rule that it breaks.

export const ssidSchema = object({
  ssid: withRules(
    withRules(string().required(texts.ssidError.tooShort), [printableAscii])
      .min(limits.ssid.min, texts.ssidError.tooShort)
      .max(limits.ssid.max, texts.ssidError.tooLong),
    [...reservedPhrases.map(phraseRule), ...reservedPrefixes.map(prefixRule), leadingSpace],
  ),
});

export const passwordSchema = object({
  password: withRules(string().required(texts.passwordError.tooShort), [
    printableAscii,
    includesWhitespace,
  ])
    .min(limits.password.min, texts.passwordError.tooShort)
    .max(limits.password.max, texts.passwordError.tooLong),
});

const criterion = (name: string, holds: RegExp[], length = limits.password.min): Rule => ({
  pattern: new RegExp(`^${holds.map(({ source }) => `(?=.*${source})`).join('')}.{${length},}$`),
  message: name,
});

/**
 * Each rule fails if the password meets the criterion, so the number of errors is the number of
 * criteria that are met.
 */
export const passwordStrengthSchema = object({
  password: withRules(string(), [
    criterion('hasGreaterThanMinimumCharacters', []),
    criterion('containsLower&Uppercase', [/[a-z]/, /[A-Z]/]),
    criterion('containsNumber', [/\d/]),
    criterion('containsSymbol', [/\W/]),
    criterion('hasGreaterThan12Characters', [], 12),
  ]),
});
