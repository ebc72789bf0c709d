import { isRecord } from 'helpers/values';
import { isText, pickTyped, readJson, readList, warnIn } from '../readJson';

const emptyRedirect = {
  pathOrigin: '',
  targetPath: '',
  /**
   * If true, the path and the query of a link must both match. Otherwise, only the path must match.
   */
  matchQueryParameters: false,
  keepOriginalQueryParameters: true,
};

/** The copy of the alert that appears before an address opens in the system browser. */
const emptyConfirmation = {
  host: '',
  path: '',
  title: '',
  message: '',
  cancelText: '',
  okText: '',
  hideAlert: false,
};

export const readDeepLinkRedirects = (text: string) =>
  readList(text, isRecord, warnIn('readDeepLinkRedirects'))
    .map((entry) => ({ ...emptyRedirect, ...pickTyped(entry, emptyRedirect) }))
    .filter(({ pathOrigin, targetPath }) => pathOrigin && targetPath);

export const readBrowserConfirmations = (text: string) =>
  readList(text, isRecord, warnIn('readBrowserConfirmations')).map((entry) =>
    pickTyped(entry, emptyConfirmation),
  );

/** Reads a list of strings. An address that contains one of them is not treated as a deep link. */
export const readDeepLinkExceptions = (text: string) =>
  Object.values(readJson(text, isRecordOrList, {}, warnIn('readDeepLinkExceptions'))).filter(
    isText,
  );

const isRecordOrList = (value: unknown): value is object => isRecord(value) || Array.isArray(value);
