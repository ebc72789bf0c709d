import { regexReplacer } from 'helpers/regexReplacer';
import { isDefined } from 'helpers/values';

/** Removes secrets from an address before it is logged. */
export type URLObfuscationRule = {
  /** Replaces the value of this parameter with the parameter's name. */
  query_parameter?: string;
  /** Applies the rule only to addresses that match. */
  if_matching?: RegExp;
  /** Replaces the match of each named group with the group's name. */
  pattern?: RegExp;
};

// These patterns are strings because Jest's build removes the names of groups from regular expression
// literals. The build for phones keeps them.
export const defaultURLObfuscationRules: readonly URLObfuscationRule[] = [
  { query_parameter: 'adobe_mc' },
  { pattern: toExpression('/adobe_mc%3[Dd](?<ADOBE_MC>[^&]+)/') },
  { query_parameter: 'code' },
  { pattern: toExpression('/code%3[Dd](?<AUTH_CODE>[^&]+)/') },
];

/** Returns JSON in which each regular expression is a string between slashes. */
export const serializeRules = (rules: readonly URLObfuscationRule[]): string =>
  JSON.stringify(rules, regexReplacer);

/**
 * Rejects the whole document if one rule is invalid, because the remaining rules might let a secret
 * through.
 */
export function compileRules(text: string): { rules: URLObfuscationRule[]; errors: string[] } {
  try {
    const entries: Record<string, unknown>[] = JSON.parse(text);
    return { rules: entries.map(compileRule), errors: [] };
  } catch (failure) {
    return { rules: [], errors: [String(failure)] };
  }
}

function compileRule({ query_parameter, if_matching, pattern }: Record<string, unknown>) {
  if (!query_parameter && !pattern) throw new TypeError('A rule needs a parameter or a pattern');
  return {
    ...(isDefined(query_parameter) && { query_parameter: String(query_parameter) }),
    ...(isDefined(if_matching) && { if_matching: toExpression(if_matching) }),
    ...(isDefined(pattern) && { pattern: toExpression(pattern) }),
  };
}

function toExpression(text: unknown) {
  const [, source, flags] = /^\/(.+)\/([a-z]*)$/s.exec(String(text)) ?? [];
  if (!source) throw new SyntaxError(`No regular expression: ${text}`);
  return new RegExp(source, flags);
}
