/** A replacer for `JSON.stringify`, which otherwise writes a regular expression as `{}`. */
export const regexReplacer = (_key: string, value: unknown): unknown =>
  value instanceof RegExp ? value.toString() : value;
