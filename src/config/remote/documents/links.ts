import { isRecord } from 'helpers/values';
import { hasTexts, isText, readJson, readList, warnIn } from '../readJson';

export type DeepLinkRedirect = {
  pathOrigin: string;
  targetPath: string;
  /**
   * If true, the path and the query of a link must both match. Otherwise, only the path must match.
   */
  matchQueryParameters?: boolean;
  /** Defaults to true. */
  keepOriginalQueryParameters?: boolean;
};

/** The copy of the alert that appears before an address opens in the system browser. */
export type BrowserConfirmation = {
  host?: string;
  path?: string;
  title?: string;
  message?: string;
  cancelText?: string;
  okText?: string;
  hideAlert?: boolean;
};

export const readDeepLinkRedirects = (text: string) =>
  readList(text, isRedirect, warnIn('readDeepLinkRedirects'));

export const readBrowserConfirmations = (text: string) =>
  readList(text, isConfirmation, warnIn('readBrowserConfirmations'));

/** Reads a list of strings. An address that contains one of them is not treated as a deep link. */
export const readDeepLinkExceptions = (text: string) =>
  Object.values(readJson(text, isRecordOrList, {}, warnIn('readDeepLinkExceptions'))).filter(
    isText,
  );

const isRecordOrList = (value: unknown): value is object => isRecord(value) || Array.isArray(value);

const isRedirect = (entry: unknown): entry is DeepLinkRedirect =>
  isRecord(entry) && hasTexts(entry, ['pathOrigin', 'targetPath']);

/** One entry of the wrong type would otherwise stop every link to the browser. */
const isConfirmation = (entry: unknown): entry is BrowserConfirmation =>
  isRecord(entry) &&
  ['host', 'path', 'title', 'message', 'cancelText', 'okText'].every(
    (field) => typeof (entry[field] ?? '') === 'string',
  );
