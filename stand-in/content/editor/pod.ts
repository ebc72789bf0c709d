import type { ContentCta, ContentPod, ContentSection, ContentTerms } from 'core/content/model';
import { resolveKey } from 'helpers/screens/contentKeys';
import { link } from './link';
import { type MediaDraft, toMedia } from './media';

/**
 * A key that starts with a dot is appended to the parent's key. The items of an array get the keys
 * ".1", ".2" and so on.
 */
type Keyed<Draft> = Record<string, Draft> | Draft[];

/** The items of a list are joined as paragraphs. */
type Prose = string | string[];

type ButtonDraft =
  /** Just the label, for a button whose press is handled by its screen. */
  | string
  | [text: string, url: string]
  | (Omit<ContentCta, 'key' | 'media'> & {
      picture?: MediaDraft;
      /** The label while the button shows a spinner. */
      active?: string;
    });

type Rewritten = 'key' | 'body_text' | 'media' | 'cta' | 'terms' | 'highlight';

export type SectionDraft = Omit<ContentSection, Rewritten> & {
  body?: Prose;
  /** Becomes the first item of `media`, for screens that look up pictures by position. */
  picture?: MediaDraft;
  media?: Keyed<MediaDraft>;
  buttons?: Record<string, ButtonDraft>;
  terms?: (string | ContentTerms)[];
  highlight?: string;
};

export type PodDraft = SectionDraft &
  Omit<ContentPod, Rewritten | 'section' | 'children'> & {
    /** A string is a section with only a heading. */
    sections?: Keyed<SectionDraft | string>;
    children?: Keyed<PodDraft>;
  };

export const mapKeyed = <Draft, Result>(
  holderKey: string,
  drafts: Keyed<Draft> = [],
  write: (key: string, draft: Draft) => Result,
) =>
  Array.isArray(drafts)
    ? drafts.map((draft, index) => write(`${holderKey}.${index + 1}`, draft))
    : Object.entries(drafts).map(([key, draft]) => write(resolveKey(holderKey, key), draft));

export const toPod = (key: string, { sections, children, ...draft }: PodDraft): ContentPod => ({
  title: draft.heading,
  ...toSection(key, draft),
  section: mapKeyed(key, sections, (sectionKey, section) =>
    toSection(sectionKey, typeof section === 'string' ? { heading: section } : section),
  ),
  children: mapKeyed(key, children, toPod),
});

function toSection(key: string, draft: SectionDraft): ContentSection {
  const { body, picture, media, buttons, terms = [], highlight, ...fields } = draft;
  return {
    key,
    _metadata: { uid: key },
    ...fields,
    body_text: Array.isArray(body) ? body.join('\n\n') : body,
    media: [...onlyPicture(key, picture), ...mapKeyed(key, media, toMedia)],
    cta: mapKeyed(key, buttons, toCtas).flat(),
    terms: terms.map((term) => (typeof term === 'string' ? { body_text: term } : term)),
    highlight: highlight ? [{ text: highlight }] : [],
  };
}

function toCtas(key: string, draft: ButtonDraft): ContentCta[] {
  if (typeof draft === 'string') return toCtas(key, { text: draft });
  if (Array.isArray(draft)) return toCtas(key, { text: draft[0], url: draft[1] });

  const { picture, active, ...fields } = draft;
  const cta = { key, url: link.wired, ...fields, media: onlyPicture(key, picture) };
  return active ? [cta, { key: `${key}#active`, text: active }] : [cta];
}

const onlyPicture = (holderKey: string, picture?: MediaDraft) =>
  picture ? [toMedia(`${holderKey}.image`, picture)] : [];
