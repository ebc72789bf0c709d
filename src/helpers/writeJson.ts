import { describeFailure } from './describeFailure';

/** Like `JSON.stringify`, but replaces every error in the value with its safe description. */
export const writeJson = (value: unknown, indent?: number): string =>
  JSON.stringify(value, describeFailures, indent);

/** Returns a string unchanged, and anything else as JSON. */
export const asText = (value: unknown) => (typeof value === 'string' ? value : writeJson(value));

// Errors of HTTP clients have a `toJSON` that returns the whole request, so look up the original
// error.
function describeFailures(this: Record<string, unknown>, name: string, value: unknown) {
  const original = this[name];
  return original instanceof Error ? describeFailure(original) : value;
}
