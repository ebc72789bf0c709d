type Values = Readonly<Record<string, unknown>>;

const placeholder = /%%([\w-]+)%%/g;

/** Names come from content, so one like "constructor" must find nothing. */
export const getOwn = (values: Values, name: string): unknown =>
  Object.hasOwn(values, name) ? values[name] : undefined;

/** Puts each value where the text names it: "%%count%% devices". */
export const fillTemplate = (text: string, values: Values): string =>
  text.replace(placeholder, (_, name: string) => String(getOwn(values, name) ?? ''));

/** Rather no text than one with a gap: empty as soon as a value is missing, empty or zero. */
export function interpolate(text: string | null | undefined, values: Values = {}): string {
  const names = Array.from(text?.matchAll(placeholder) ?? [], ([, name = '']) => name);
  return text && names.every((name) => getOwn(values, name)) ? fillTemplate(text, values) : '';
}
