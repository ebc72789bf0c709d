import { isRecord, noop } from 'helpers/values';
import { hasTexts, isText, pickTyped, readJson } from '../readJson';

/** A button that opens a web page. */
export type Cta = { text: string; url: string };

/** The operator's copy for a screen that blocks the app. */
export type ScreenContent = {
  heading: string;
  /** Markdown, like the body. */
  subHeading: string;
  body: string;
  /** Replaces the app's own picture. */
  url?: string;
  ctas: Cta[];
};

const emptyContent: Required<ScreenContent> = {
  heading: '',
  subHeading: '',
  body: '',
  url: '',
  ctas: [],
};

export type HomeScreenAlert = { heading: string; description?: string; url?: string };

export function readScreenContent(text: string): ScreenContent | undefined {
  const content = readJson(text, isRecord, {}, () =>
    console.debug('Invalid screen content:', text),
  );
  const fields = pickTyped(content, emptyContent);
  return isComplete(fields) ? { ...fields, ctas: readCtas(fields.ctas) } : undefined;
}

export const readCtas = (value: unknown): Cta[] =>
  Array.isArray(value) ? value.filter(isCta) : [];

const orUndefined = (value: unknown) => (isText(value) ? value : undefined);

export function readHomeScreenAlert(text: string): HomeScreenAlert | undefined {
  const { heading, description, url }: Fields = readJson(text, isRecord, {}, noop);
  if (!isText(heading)) return undefined;
  return { heading, description: orUndefined(description), url: orUndefined(url) };
}

type Fields = Record<string, unknown>;

const isCta = (value: unknown): value is Cta => isRecord(value) && hasTexts(value, ['text', 'url']);

const isComplete = (content: Partial<ScreenContent>): content is ScreenContent =>
  hasTexts(content, ['heading', 'subHeading', 'body']);
