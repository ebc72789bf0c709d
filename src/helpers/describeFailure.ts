import { hideSignedLink } from './hideSignedLink';

/** The parts of an error that may be logged, reported or traced. */
export type Failure = {
  name: string;
  message: string;
  code?: string | number;
  status?: number;
  /** The address without its query. */
  url?: string;
};

type Facts = Partial<Record<string, unknown>>;

/** Patterns for secrets in error messages, with their replacements. */
const secrets: readonly (readonly [RegExp, string])[] = [
  // In an address: the user name and password before the host, and everything after the path.
  [/(\w:\/\/)[^\s/?#]*@/g, '$1'],
  [/(\w:\/\/[^\s?#]*)[?#]\S*/g, '$1'],
  [/[?#&][^\s?#&=]+=\S*/g, ''],
  // Parsers and gateways quote the invalid input in their error messages.
  [/, .* is not valid JSON/gs, ' is not valid JSON'],
  [/(Unexpected identifier) ".*/gs, '$1'],
  [/got invalid value .*/gs, 'got an invalid value'],
  [/((?:authorization|cookie)\w*\W{1,4}).*/gi, '$1…'],
  [/\b(bearer)\s+\S+/gi, '$1 …'],
  [
    /((?:token|password|passphrase|secret|api[-_]?key)\w*\W{0,2}[:=]\s*)(\\?"(\\.|[^"\\])*"?|'[^']*'|[^\s,;}]+)/gi,
    '$1…',
  ],
  [/\beyJ[\w.-]+/g, '…'],
  // Long strings that mix upper and lower case letters with digits are keys, not words.
  [/\b(?=[a-z\d_-]*[A-Z])(?=[A-Za-z_-]*\d)[\w-]{24,}/g, '…'],
];

// Some messages quote a whole web page, which would take seconds to search.
const SEARCHED_LENGTH = 5000;

export const withoutSecrets = (text: string) =>
  secrets.reduce(
    (rest, [secret, remainder]) => rest.replace(secret, remainder),
    hideSignedLink(text.slice(0, SEARCHED_LENGTH)),
  );

const asText = (value: unknown) =>
  typeof value === 'string' && value ? withoutSecrets(value) : undefined;

const asNumber = (value: unknown) => (typeof value === 'number' ? value : undefined);

function asAddress(url: unknown, base: unknown) {
  if (typeof url !== 'string') return asText(base);
  const isWhole = typeof base !== 'string' || /^\w+:\/\//.test(url);
  return asText((isWhole ? url : base + url).replace(/[?#].*/s, ''));
}

/**
 * Describes an error for logs, events and traces. Use it for all of them: an error from an HTTP
 * client contains the whole request, with its tokens and passwords.
 */
export function describeFailure(thrown: unknown): Failure {
  const failure: Facts = Object(thrown);
  const request: Facts = Object(failure.config);
  const answer: Facts = Object(failure.response);
  const message = typeof thrown === 'object' ? failure.message : String(thrown);
  return {
    name: asText(failure.name) ?? 'Error',
    message: asText(message) ?? 'No message',
    code: asNumber(failure.code) ?? asText(failure.code),
    status: asNumber(failure.status) ?? asNumber(answer.status),
    url: asAddress(failure.url ?? request.url, request.baseURL),
  };
}

export const convertErrorToString = (failure: unknown) => describeFailure(failure).message;
