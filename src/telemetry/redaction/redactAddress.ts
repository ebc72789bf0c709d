import {
  compileRules,
  defaultURLObfuscationRules,
  KovaRemoteConfig,
  type URLObfuscationRule,
} from 'config/remote';
import { hideSignedLink } from 'helpers/hideSignedLink';
import { REDACTED } from '../dataLayer/redact';

type Rules = readonly URLObfuscationRule[];

/** The rules that remove secrets from addresses. `updateObfuscationRules` replaces them. */
export const obfuscation: { rules: Rules } = { rules: defaultURLObfuscationRules };

/**
 * Replaces the rules with the operator's. If the operator's rules contain errors, keeps the old
 * rules and returns the errors.
 */
export function updateObfuscationRules() {
  const text = KovaRemoteConfig.URL_OBFUSCATION_RULES;
  if (!text) return [];
  const { rules, errors } = compileRules(text);
  if (errors.length === 0) obfuscation.rules = rules;
  return errors;
}

/** Returns the address without its secrets, and whether it contained any. */
export function obfuscateURL(url: URL, rules: Rules = obfuscation.rules): [URL, boolean] {
  const obfuscated = rules.reduce(applyRule, url);
  return [obfuscated, obfuscated !== url];
}

/**
 * Matches parameters with a telling name, such as "access_token" or "userEmail". An address inside a
 * parameter is encoded, and so is its "=". Its remaining parameters are hidden as well.
 */
const secretParameter =
  /((?:token|passw|passphrase|pwd|secret|key(?!word)|e-?mail)(?:[\w.-]|%5[BD])*(?:=|%(?:25)*3D))[^&]+/gi;

/**
 * Returns an address without secrets and personal data. Use it for every address that is logged,
 * traced or sent to analytics. Returns undefined if the address is invalid.
 */
export function redactAddress(address: string | undefined): string | undefined {
  try {
    const url = new URL(address ?? '');
    Object.assign(url, { username: '', password: '', hash: '' });
    const [{ href }] = obfuscateURL(url);
    return hideSignedLink(href.replace(secretParameter, `$1${REDACTED}`));
  } catch {
    return undefined;
  }
}

const applyRule = (url: URL, rule: URLObfuscationRule) =>
  applyPatternRule(applyQueryParamRule(url, rule), rule);

function applyQueryParamRule(url: URL, { query_parameter: name, if_matching }: URLObfuscationRule) {
  if (!name || !url.searchParams.has(name)) return url;
  if (if_matching && url.href.search(if_matching) < 0) return url;
  const copy = new URL(url.href);
  copy.searchParams.set(name, name.toUpperCase());
  return copy;
}

function applyPatternRule(url: URL, { pattern }: URLObfuscationRule) {
  if (!pattern) return url;
  const everywhere = new RegExp(pattern, pattern.global ? pattern.flags : `${pattern.flags}g`);
  // Do not use `matchAll`, because on phones its matches lack the named groups.
  const text = url.href.replace(everywhere, (found, ...details) =>
    nameGroups(found, details.at(-1)),
  );
  return text === url.href ? url : new URL(text);
}

/** If a pattern has no named groups, `replace` passes the whole address in their place. */
const nameGroups = (found: string, groups: string | Record<string, string | undefined>) =>
  typeof groups === 'string'
    ? found
    : Object.entries(groups).reduce(
        (text, [name, captured]) => (captured ? text.replace(captured, name.toUpperCase()) : text),
        found,
      );
