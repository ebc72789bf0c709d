import { isRecord } from 'helpers/values';
import { hasTexts, isText, readJson, readList } from '../readJson';

export type DeepLinkRedirect = {
  pathOrigin: string;
  targetPath: string;
  /** True to compare the path and the query, otherwise only the path. */
  matchQueryParameters?: boolean;
  /** Defaults to true. */
  keepOriginalQueryParameters?: boolean;
};

/** The texts of the alert before an address opens in the system browser. */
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

/** An address that contains one of these texts is not a deep link. */
export const readDeepLinkExceptions = (text: string) =>
  Object.values(readJson(text, isRecordOrList, {})).filter(isText);

const isRecordOrList = (value: unknown): value is object => isRecord(value) || Array.isArray(value);

const isRedirect = (entry: unknown): entry is DeepLinkRedirect =>
  isRecord(entry) && hasTexts(entry, ['pathOrigin', 'targetPath']);

const isConfirmation = (entry: unknown): entry is BrowserConfirmation => isRecord(entry);
