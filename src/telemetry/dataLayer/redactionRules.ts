import { readJson } from 'config/remote';
import { describeFailure } from 'helpers/describeFailure';
import { logError } from 'helpers/logError';
import { isRecord } from 'helpers/values';

/** Hides a value always, never, or when its text matches. */
type Rule = boolean | RegExp[];
type Rules = Partial<Record<string, Rule>>;

/** What the operator wants kept from the services that consumers report to. */
export type RedactionRules = {
  sessionContext?: string[];
  /** By the name of the field. */
  metaData?: Rules;
  /** By the action whose fields are meant. */
  action?: Rules;
};

export function convertStringJSONtoRedactionRules(text: string): RedactionRules {
  const { sessionContext, metaData, action } = readJson<Record<string, unknown>>(
    text,
    isRecord,
    {},
    (failure) => logError('Redaction rules cannot be read', describeFailure(failure)),
  );
  return {
    ...(Array.isArray(sessionContext) && { sessionContext: sessionContext.filter(isText) }),
    ...(isRecord(metaData) && { metaData: readRules(metaData) }),
    ...(isRecord(action) && { action: readRules(action) }),
  };
}

const isText = (value: unknown) => typeof value === 'string';

function readRules(rules: Record<string, unknown>): Rules {
  const read = Object.entries(rules).flatMap(([name, rule]) => {
    if (typeof rule === 'boolean') return [[name, rule]];
    return Array.isArray(rule) ? [[name, compile(rule.filter(isText))]] : [];
  });
  return Object.fromEntries(read);
}

function compile(patterns: string[]): Rule {
  try {
    return patterns.map((pattern) => new RegExp(pattern));
  } catch {
    // Nobody can tell what an unreadable pattern was to hide, so everything is hidden.
    return true;
  }
}
