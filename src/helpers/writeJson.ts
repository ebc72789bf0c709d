import { describeFailure } from './describeFailure';

/** JSON in which every failure, however deep, is described instead of written whole. */
export const writeJson = (value: unknown, indent?: number): string =>
  JSON.stringify(value, describeFailures, indent);

/** A text as it is, anything else as JSON. */
export const asText = (value: unknown) => (typeof value === 'string' ? value : writeJson(value));

// Failures of HTTP clients write their whole request, so the failure itself is asked for.
function describeFailures(this: Record<string, unknown>, name: string, value: unknown) {
  const original = this[name];
  return original instanceof Error ? describeFailure(original) : value;
}
