import { isText, readJson } from 'config/remote/readJson';
import { isRecord, noop } from 'helpers/values';

const UNKNOWN = 'UnknownGraphQLQuery';

/**
 * Returns the name under which a request is reported: its GraphQL operation, or the last part of
 * its URL.
 */
export const extractQueryName = (url: string, body: unknown): string =>
  isGraphQLEndpoint(url) ? extractGraphQLQueryName(body) : url.slice(url.lastIndexOf('/') + 1);

const isGraphQLEndpoint = (url: string) => /graphql|vantor/.test(url);

function extractGraphQLQueryName(body: unknown) {
  const request = typeof body === 'string' ? readJson(body, isRecord, undefined, noop) : body;
  if (!isRecord(request)) return UNKNOWN;
  if (isText(request.operationName)) return request.operationName;
  return isText(request.query) ? parseQueryString(request.query) : UNKNOWN;
}

function parseQueryString(query: string) {
  const declared = query.match(/(?:query|mutation|subscription)\s+(\w+)/)?.[1];
  if (declared) return declared;

  const head = query.slice(0, Math.max(query.indexOf('{'), 0));
  return head.split(/\s+/).findLast(isName) ?? UNKNOWN;
}

const isName = (word: string) =>
  /^[a-z_]\w*$/i.test(word) && !/^(query|mutation|subscription|fragment)$/i.test(word);
