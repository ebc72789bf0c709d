type Values = Readonly<Record<string, unknown>>;

const placeholder = /%%([\w-]+)%%/g;

/**
 * Returns the value with this name. Ignores inherited properties, because content could contain a
 * placeholder named "constructor".
 */
export const getOwn = (values: Values, name: string): unknown =>
  Object.hasOwn(values, name) ? values[name] : undefined;

/** Replaces the placeholders in a string such as "%%count%% devices" with the values. */
export const fillTemplate = (text: string, values: Values): string =>
  text.replace(placeholder, (_, name: string) => String(getOwn(values, name) ?? ''));

/**
 * Replaces the placeholders with the values. Returns an empty string if any value is missing, empty
 * or zero, because a sentence with a gap is worse than none.
 */
export function interpolate(text: string | null | undefined, values: Values = {}): string {
  const names = Array.from(text?.matchAll(placeholder) ?? [], ([, name = '']) => name);
  return text && names.every((name) => getOwn(values, name)) ? fillTemplate(text, values) : '';
}
