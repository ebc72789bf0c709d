import {
  compileRules,
  defaultURLObfuscationRules,
  KovaRemoteConfig,
  type URLObfuscationRule,
} from 'config/remote';

type Rules = readonly URLObfuscationRule[];

/** The rules in force, for pages and links alike. */
export const obfuscation: { rules: Rules } = { rules: defaultURLObfuscationRules };

/** Takes on the operator's rules, unless they hold mistakes: those are the answer. */
export function updateObfuscationRules() {
  const text = KovaRemoteConfig.URL_OBFUSCATION_RULES;
  if (!text) return [];
  const { rules, errors } = compileRules(text);
  if (errors.length === 0) obfuscation.rules = rules;
  return errors;
}

/** The address without its secrets, and whether it held any. */
export function obfuscateURL(url: URL, rules: Rules = obfuscation.rules): [URL, boolean] {
  const obfuscated = rules.reduce(applyRule, url);
  return [obfuscated, obfuscated !== url];
}

// Whoever holds a signed link is taken for the customer, as on the rewards partner's site.
const signature = /\b[\da-f]{64}\b/g;

/** All that a log, an event or analytics may know of an address. Nothing, if it cannot be read. */
export function redactAddress(address: string | undefined): string | undefined {
  try {
    const [{ href }] = obfuscateURL(new URL(address ?? ''));
    return href.replace(signature, 'SIGNATURE');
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
  let text = url.href;
  for (const match of url.href.matchAll(everywhere)) {
    text = text.replace(match[0], () => nameGroups(match));
  }
  return text === url.href ? url : new URL(text);
}

const nameGroups = ({ 0: found, groups = {} }: RegExpMatchArray) =>
  Object.entries(groups).reduce(
    (text, [name, captured]) => (captured ? text.replace(captured, name.toUpperCase()) : text),
    found,
  );
