/*
 * Loads form fields with one request that matches any of the given keys: `['name', 'age']` becomes
 * `$or: [{ key: 'name' }, { key: 'age' }]`. The transform then exposes each entry's key as
 * `reference`.
 */
import {
  type ContentFormField,
  type ContentQueryOptions,
  ContentStacks,
  transformContent,
  useContentQuery,
} from 'core/content';

export const transformFormField = (body: string) =>
  transformContent<ContentFormField>(body)?.map((field) => ({
    title: field.title,
    reference: field.key,
    cta: field.cta,
    disclaimer: field.disclaimer,
    help_text: field.help_text,
    label: field.label,
    placeholder_text: field.placeholder_text,
    validation: field.validation,
  })) ?? null;

type FormFields = ReturnType<typeof transformFormField>;

/**
 * Passing `options` also changes the query key, from `keys` to `['page', keys]`, so calls with and
 * without options do not share that key.
 */
type Request<Selected> = {
  keys: readonly string[];
  options?: ContentQueryOptions<FormFields, Selected>;
};

/** Loads the labels and messages of form fields. Find a field by its `reference`. */
export const useFormField = <Selected = FormFields>({ keys, options }: Request<Selected>) =>
  useContentQuery(
    {
      queryKey: options ? ['page', keys] : keys,
      path: `${ContentStacks.CCV2}/form_field`,
      query: { $or: keys.map((key) => ({ key })) },
      transform: transformFormField,
    },
    options,
  );
