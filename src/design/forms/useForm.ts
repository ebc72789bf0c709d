import { isEmpty } from 'helpers/values';
import { useState } from 'react';
import type { AnySchema } from 'yup';
import { type FormErrors, findErrors } from './findErrors';

// Forms hold plain data, so equal values have equal JSON.
const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

const start = <Values>(initial: Values, resetKey?: string) => ({
  resetKey,
  initial,
  values: initial,
  isChecked: false,
});

const noErrors: FormErrors = {};

type Form<Values> = ReturnType<typeof start<Values>>;

/** Puts new initial values into the form, except in fields that the customer has changed. */
function follow<Values extends object>(form: Form<Values>, initial: Values): Form<Values> {
  const isChanged = ([name, value]: [string, unknown]) =>
    !isSame(value, form.initial[name as keyof Values]);
  const changes = Object.fromEntries(Object.entries(form.values).filter(isChanged));
  return { ...form, initial, values: { ...initial, ...changes } };
}

/**
 * Holds a form's values while the customer edits them. The initial values may change at any time,
 * for example when the same device is renamed on another phone. Fields that the customer has not
 * changed then show the new values, and changed fields keep the customer's input. Only a new
 * `resetKey`, such as the reference of a different device, resets the whole form.
 *
 * From the first change on, all errors are shown, because otherwise nothing would explain why the form
 * cannot be saved.
 */
export function useForm<Values extends object>(
  schema: AnySchema,
  initialValues: Values,
  resetKey?: string,
) {
  const [form, setForm] = useState(() => start(initialValues, resetKey));
  if (form.resetKey !== resetKey) setForm(start(initialValues, resetKey));
  else if (!isSame(form.initial, initialValues)) setForm(follow(form, initialValues));

  const { initial, values, isChecked } = form;
  const errors = findErrors(schema, values);

  return {
    values,
    errors: isChecked ? errors : noErrors,
    /** False as soon as a value breaks a rule, even if no error is shown yet. */
    isValid: isEmpty(errors),
    isDirty: !isSame(values, initial),
    setValue: <Name extends keyof Values>(name: Name, value: Values[Name]) =>
      setForm((now) => ({ ...now, values: { ...now.values, [name]: value }, isChecked: true })),
    /** Shows every error. Call it when an invalid form is submitted. */
    check: () => setForm((now) => ({ ...now, isChecked: true })),
  };
}
