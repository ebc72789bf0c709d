import { isEmpty, isRecord } from 'helpers/values';
import { useState } from 'react';
import type { AnySchema } from 'yup';
import { type FormErrors, findErrors } from './findErrors';

// Forms hold plain data, which says the same exactly when it is written the same.
const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

const start = <Values>(initial: Values) => ({
  initial,
  values: initial,
  edited: new Set<PropertyKey>(),
  isSubmitted: false,
});

/**
 * Holds a form's values as they were typed. A field that started empty shows its error once it was
 * edited or the form was submitted. Any other field also shows it after a change elsewhere, since
 * nothing else would explain why the form cannot be saved. Other initial values start the form again;
 * a fresh copy of the same ones does not.
 */
export function useForm<Values extends object>(schema: AnySchema, initialValues: Values) {
  const [form, setForm] = useState(() => start(initialValues));
  if (!isSame(form.initial, initialValues)) setForm(start(initialValues));

  const { initial, values, edited, isSubmitted } = form;
  const errors = findErrors(schema, values);

  /** Takes the path of an error: "rules[0].port" belongs to the field "rules". */
  function isShown([path]: [string, unknown]) {
    const [field = path] = path.split(/[.[]/);
    const startedEmpty = isRecord(initial) && isEmpty(initial[field]);
    return isSubmitted || edited.has(field) || (edited.size > 0 && !startedEmpty);
  }
  const shownErrors: FormErrors = Object.fromEntries(Object.entries(errors).filter(isShown));

  return {
    values,
    errors: shownErrors,
    /** Also while no message shows yet. */
    isValid: isEmpty(errors),
    isDirty: !isSame(values, initial),
    setValue: <Name extends keyof Values>(name: Name, value: Values[Name]) =>
      setForm((now) => ({
        ...now,
        values: { ...now.values, [name]: value },
        edited: new Set(now.edited).add(name),
      })),
    /** Shows every error, for a form that was submitted too early. */
    check: () => setForm((now) => ({ ...now, isSubmitted: true })),
  };
}
