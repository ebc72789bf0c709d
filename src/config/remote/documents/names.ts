import { isRecord } from 'helpers/values';
import { isText, readJson, readList, warnIn } from '../readJson';

/** Reads a list of hosts, schemes, paths or experiments. Ignores items that are not strings. */
export const readNames = (text: string, onFailure = warnIn('readNames')): string[] =>
  readList(text, isText, onFailure);

/** Reads the consent platform's id of each vendor. */
export const readConsentIds = (text: string): Partial<Record<string, string>> =>
  Object.fromEntries(
    Object.entries(readJson(text, isRecord, {}, warnIn('readConsentIds'))).flatMap(
      ([vendor, id]) => (isText(id) ? [[vendor, id]] : []),
    ),
  );

const highlightHubs = ['home', 'tv', 'broadband', 'corv', 'mobile', 'protect', 'vip'] as const;
export type HighlightHub = (typeof highlightHubs)[number];
export type Highlights = Partial<Record<HighlightHub, string[]>>;

/**
 * Reads the highlights of each hub, in the order in which they are shown. One invalid item rejects
 * the whole document.
 */
export const readOneTimeHighlights = (text: string): Highlights =>
  readJson(text, isHighlights, {}, warnIn('readOneTimeHighlights'));

const isHighlights = (value: unknown): value is Highlights =>
  isRecord(value) &&
  Object.entries(value).every(
    ([hub, ids]) =>
      highlightHubs.some((known) => known === hub) && Array.isArray(ids) && ids.every(isText),
  );
