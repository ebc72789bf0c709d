import { type AnySchema, ValidationError } from 'yup';

/** Error messages by field path, such as "name" or "rules[0].port". */
export type FormErrors = Readonly<Partial<Record<string, string>>>;

/** Returns the message of the first broken rule for each invalid field. */
export function findErrors(schema: AnySchema, values: object): FormErrors {
  const errors: Record<string, string> = {};
  try {
    schema.validateSync(values, { abortEarly: false });
  } catch (failure) {
    if (!ValidationError.isError(failure)) throw failure;
    for (const { path = '', message } of failure.inner) errors[path] ??= message;
  }
  return errors;
}
