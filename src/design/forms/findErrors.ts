import { type AnySchema, ValidationError } from 'yup';

/** By the path of the field: "name", "rules[0].port". */
export type FormErrors = Readonly<Partial<Record<string, string>>>;

/** For each field, the message of the first rule that it breaks. */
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
