export const isText = (value: unknown): value is string =>
  typeof value === 'string' && value !== '';

export const hasTexts = (record: Record<string, unknown>, fields: readonly string[]): boolean =>
  fields.every((field) => isText(record[field]));
