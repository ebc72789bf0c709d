import { isRecord } from 'helpers/values';
import { hasTexts, isText, readJson, readList } from '../readJson';

export type DeepLinkRedirect = {
  pathOrigin: string;
  targetPath: string;
  /** Compare path and query; otherwise the path alone. */
  matchQueryParameters?: boolean;
  /** Absent counts as true. */
  keepOriginalQueryParameters?: boolean;
};

/** How the app asks before it opens an address in the system browser. */
export type BrowserConfirmation = {
  host?: string;
  path?: string;
  title?: string;
  message?: string;
  cancelText?: string;
  okText?: string;
  hideAlert?: boolean;
};

export const readDeepLinkRedirects = (text: string) => readList(text, isRedirect);

export const readBrowserConfirmations = (text: string) => readList(text, isConfirmation);

/** An address that holds one of these texts is no deep link. */
export const readDeepLinkExceptions = (text: string) =>
  Object.values(readJson(text, isRecordOrList, {})).filter(isText);

const isRecordOrList = (value: unknown): value is object => isRecord(value) || Array.isArray(value);

const isRedirect = (entry: unknown): entry is DeepLinkRedirect =>
  isRecord(entry) && hasTexts(entry, ['pathOrigin', 'targetPath']);

const isConfirmation = (entry: unknown): entry is BrowserConfirmation => isRecord(entry);
