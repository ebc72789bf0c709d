import { fillTemplate } from './templates';

type Text = string | null;
type Cta = { key: string; url?: Text; text?: Text };
type Media = { key: string; asset?: { url?: Text } | null };
type Headings = { heading?: Text; sub_heading?: Text };
type Section = Headings & {
  key: string;
  body_text?: Text;
  cta?: readonly Cta[] | null;
  media?: readonly Media[] | null;
};
type Pod = Headings & Pick<Section, 'cta' | 'media'> & { section?: readonly Section[] | null };
type Values = Readonly<Record<string, unknown>>;

/**
 * Replaces the placeholders in a template with the content pod's sections, buttons, pictures and
 * headings, and with the given values.
 */
export function processTemplate(template: Text | undefined, pod: Pod, values?: Values) {
  const text = processSections(pod, values, template);
  return processBlock(text, pod.cta, pod.media, { ...values, ...headingsOf(pod) });
}

export function processSections(pod: Pod, values?: Values, template?: Text) {
  const sections = pod.section ?? [];
  const listed = forms.reduce((text, write) => {
    const placeholders = sections.map(({ key }) => write(`section:${key}`));
    return put(text, write('section:*'), placeholders.join('\n'));
  }, template ?? '');

  return sections.reduce((text, section) => {
    const { key, body_text, cta, media } = section;
    const block = processBlock(body_text, cta, media, { ...values, ...headingsOf(section) });
    return fill(text, { [`section:${key}`]: block });
  }, listed);
}

export function processBlock(
  text?: Text,
  ctas?: readonly Cta[] | null,
  media?: readonly Media[] | null,
  values: Values = {},
) {
  const fillers = [
    ...(ctas ?? []).map((cta) => ({
      [`cta:${cta.key}`]: cta.url,
      [`ctatext:${cta.key}`]: cta.text,
    })),
    ...(media ?? []).map(({ key, asset }) => ({ [`media:${key}`]: asset?.url })),
    ...Object.entries(values).map(([name, value]) => ({ [name]: value })),
  ];
  return fillers.reduce(fill, text ?? '');
}

/**
 * Returns a copy of the record in which the placeholders of all strings are replaced with the
 * values.
 */
export const replaceVariables = <T extends object>(record: T, values: Values): T => ({
  ...record,
  ...Object.fromEntries(
    Object.entries(record)
      .filter(([, text]) => typeof text === 'string' && /%%[a-z\d]+%%/i.test(text))
      .map(([field, text]) => [field, fillTemplate(text, values)]),
  ),
});

/** Editors can write a placeholder in either form. */
const forms = [(name: string) => `{{${name}}}`, (name: string) => `%%${name}%%`];

/** Replaces only the first placeholder of each form. Existing content depends on this. */
const fill = (text: string, values: Values) =>
  forms.reduce(
    (filled, write) =>
      Object.entries(values).reduce((rest, [name, value]) => put(rest, write(name), value), filled),
    text,
  );

/** Passes `replace` a callback, because it would interpret "$&" in a replacement string. */
const put = (text: string, placeholder: string, value: unknown) =>
  text.replace(placeholder, () => String(value ?? ''));

const headingsOf = ({ heading, sub_heading }: Headings) => ({
  _heading: heading,
  _sub_heading: sub_heading,
});
