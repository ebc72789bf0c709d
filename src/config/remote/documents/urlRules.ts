import { regexReplacer } from 'helpers/regexReplacer';
import { isDefined } from 'helpers/values';

/** Takes secrets out of an address before it is logged. */
export type URLObfuscationRule = {
  /** The value of this parameter gives way to the parameter's name. */
  query_parameter?: string;
  /** Only in addresses that match. */
  if_matching?: RegExp;
  /** What each named group finds gives way to the group's name. */
  pattern?: RegExp;
};

// The patterns are texts: from a literal, the phones' build takes the names of the groups away.
export const defaultURLObfuscationRules: readonly URLObfuscationRule[] = [
  { query_parameter: 'adobe_mc' },
  { pattern: toExpression('/adobe_mc%3[Dd](?<ADOBE_MC>[^&]+)/') },
  { query_parameter: 'code' },
  { pattern: toExpression('/code%3[Dd](?<AUTH_CODE>[^&]+)/') },
];

/** JSON, with each regular expression as its text between slashes. */
export const serializeRules = (rules: readonly URLObfuscationRule[]): string =>
  JSON.stringify(rules, regexReplacer);

/** One mistake anywhere counts for the whole text: half the rules would let a secret through. */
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
