import { isRecord, noop } from 'helpers/values';
import { hasTexts, isText, readJson } from '../readJson';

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

export type HomeScreenAlert = { heading: string; description?: string; url?: string };

export function readScreenContent(text: string): ScreenContent | undefined {
  const content = readJson(text, isRecord, {}, () =>
    console.debug('Invalid screen content:', text),
  );
  return isScreenContent(content) ? { ...content, ctas: readCtas(content.ctas) } : undefined;
}

export const readCtas = (value: unknown): Cta[] =>
  Array.isArray(value) ? value.filter(isCta) : [];

export const orUndefined = (value: unknown) => (isText(value) ? value : undefined);

export function readHomeScreenAlert(text: string): HomeScreenAlert | undefined {
  const { heading, description, url }: Fields = readJson(text, isRecord, {}, noop);
  if (!isText(heading)) return undefined;
  return { heading, description: orUndefined(description), url: orUndefined(url) };
}

type Fields = Record<string, unknown>;

const isCta = (value: unknown): value is Cta => isRecord(value) && hasTexts(value, ['text', 'url']);

const isScreenContent = (content: Fields): content is Fields & Omit<ScreenContent, 'ctas'> =>
  hasTexts(content, ['heading', 'subHeading', 'body']);
