import { useState } from 'react';
import type { AnySchema } from 'yup';
import { type FormErrors, findErrors } from './findErrors';

// Forms hold plain data, which says the same exactly when it is written the same.
const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

const start = <Values>(initial: Values) => ({ initial, values: initial, isChecked: false });

const noErrors: FormErrors = {};

/**
 * Holds a form's values as they were typed. From the first change on, it tells what is wrong with
 * every field. Other initial values start it again; a fresh copy of the same ones does not.
 */
export function useForm<Values extends object>(schema: AnySchema, initialValues: Values) {
  const [form, setForm] = useState(() => start(initialValues));
  if (!isSame(form.initial, initialValues)) setForm(start(initialValues));

  const errors = findErrors(schema, form.values);

  return {
    values: form.values,
    errors: form.isChecked ? errors : noErrors,
    /** Also while no message shows yet. */
    isValid: Object.keys(errors).length === 0,
    isDirty: !isSame(form.values, form.initial),
    setValue: <Name extends keyof Values>(name: Name, value: Values[Name]) =>
      setForm((now) => ({ ...now, values: { ...now.values, [name]: value }, isChecked: true })),
    /** Shows the messages without a change, as when a field is left. */
    check: () => setForm((now) => ({ ...now, isChecked: true })),
  };
}
