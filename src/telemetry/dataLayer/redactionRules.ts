import { KovaRemoteConfig, readJson } from 'config/remote';
import { describeFailure } from 'helpers/describeFailure';
import { logError } from 'helpers/logError';
import { regexReplacer } from 'helpers/regexReplacer';
import { isRecord } from 'helpers/values';

/**
 * True always hides a value, false never does. Patterns hide a value if one of them matches its
 * text.
 */
type Rule = boolean | RegExp[];
type Rules = Partial<Record<string, Rule>>;

/** The fields that the operator hides from the services that receive the app's reports. */
export type RedactionRules = {
  sessionContext?: string[];
  /** Rules for single fields, by field name. */
  metaData?: Rules;
  /** Rules for all fields that are reported with an action, by action. */
  action?: Rules;
};

let latest: { text?: string; rules: RedactionRules } = { rules: {} };

/** Parses the rules only if their text has changed. */
function readOperatorsRules() {
  const text = KovaRemoteConfig.DATA_LAYER_REDACTION_RULES;
  if (text !== latest.text) {
    latest = { text, rules: convertStringJSONtoRedactionRules(text) };
    console.debug(
      `Datalayer redaction rules loaded with: ${JSON.stringify(latest.rules, regexReplacer, 2)}`,
    );
  }
  return latest.rules;
}

/** The operator's rules. Each access returns the current ones. */
export const operatorsRules: RedactionRules = {
  get sessionContext() {
    return readOperatorsRules().sessionContext;
  },
  get metaData() {
    return readOperatorsRules().metaData;
  },
  get action() {
    return readOperatorsRules().action;
  },
};

export function convertStringJSONtoRedactionRules(text: string): RedactionRules {
  const { sessionContext, metaData, action } = readJson<Record<string, unknown>>(
    text,
    isRecord,
    {},
    (failure) => logError('Redaction rules cannot be read', describeFailure(failure)),
  );
  return {
    ...(Array.isArray(sessionContext) && { sessionContext: sessionContext.filter(isString) }),
    ...(isRecord(metaData) && { metaData: readRules(metaData) }),
    ...(isRecord(action) && { action: readRules(action) }),
  };
}

const isString = (value: unknown) => typeof value === 'string';

function readRules(rules: Record<string, unknown>): Rules {
  const read = Object.entries(rules).flatMap(([name, rule]) => {
    if (typeof rule === 'boolean') return [[name, rule]];
    return Array.isArray(rule) ? [[name, compile(rule.filter(isString))]] : [];
  });
  return Object.fromEntries(read);
}

function compile(patterns: string[]): Rule {
  try {
    return patterns.map((pattern) => new RegExp(pattern));
  } catch {
    // It is unclear what an invalid pattern was meant to hide, so hide everything.
    return true;
  }
}
