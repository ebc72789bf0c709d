type Values = Readonly<Record<string, unknown>>;

const placeholder = /%%([\w-]+)%%/g;

/** Ignores inherited properties. Names come from content, which may contain "constructor". */
export const getOwn = (values: Values, name: string): unknown =>
  Object.hasOwn(values, name) ? values[name] : undefined;

/** Fills in the placeholders of a text such as "%%count%% devices". */
export const fillTemplate = (text: string, values: Values): string =>
  text.replace(placeholder, (_, name: string) => String(getOwn(values, name) ?? ''));

/**
 * Fills in the placeholders. Returns an empty string if any value is missing, empty or zero,
 * because a sentence with a gap is worse than none.
 */
export function interpolate(text: string | null | undefined, values: Values = {}): string {
  const names = Array.from(text?.matchAll(placeholder) ?? [], ([, name = '']) => name);
  return text && names.every((name) => getOwn(values, name)) ? fillTemplate(text, values) : '';
}
