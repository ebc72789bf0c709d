import { AxiosError, AxiosHeaders } from 'axios';
import { GraphQLError } from 'graphql';
import { describeFailure } from './describeFailure';

const secret = 'eyJhbGciOiJSUzI1NiJ9.eyJzdWIiOiI3In0.c2lnbmF0dXJlMTIzNDU2Nzg5';
const password = 'hunter2';

function refusedRequest() {
  const config = {
    baseURL: 'https://api.example',
    url: `/token?refresh_token=${secret}`,
    data: { password },
    headers: new AxiosHeaders({ Authorization: `Bearer ${secret}` }),
  };
  const response = { status: 401, statusText: '', data: { secret }, headers: {}, config };
  return new AxiosError('Request failed with status code 401', 'ERR_BAD', config, {}, response);
}

test('keeps the details that help to find the cause', () => {
  expect(describeFailure(refusedRequest())).toEqual({
    name: 'AxiosError',
    message: 'Request failed with status code 401',
    code: 'ERR_BAD',
    status: 401,
    url: 'https://api.example/token',
  });
  expect(describeFailure(new TypeError('rows is not a function'))).toEqual({
    name: 'TypeError',
    message: 'rows is not a function',
  });
});

const circular: Record<string, unknown> = { password };
circular.self = circular;

function unreadable(text: string) {
  try {
    return JSON.parse(text);
  } catch (failure) {
    return failure;
  }
}

test.each<[string, unknown, string]>([
  [
    'a text',
    `Cannot open https://me:${password}@a.example/x?t=${secret} now`,
    'Cannot open https://a.example/x now',
  ],
  [
    'a signed link',
    `Cannot open https://a.example/party-7/B/${'0123456789abcdef'.repeat(4)}/golf`,
    'Cannot open https://a.example/PARTY_ID/B/SIGNATURE/golf',
  ],
  ['a relative address', `GET /x?password=${password}&a=1 failed`, 'GET /x failed'],
  ['an app link', `vedezozaz://login#access_token=${secret}`, 'vedezozaz://login'],
  ['a form body', `refresh_token=${secret}&password=${password}`, 'refresh_token=…'],
  [
    'a JSON body',
    `Refused {"id":7,"password":"a \\"${password}","y":1}`,
    'Refused {"id":7,"password":…,"y":1}',
  ],
  [
    'a JSON body in a JSON text',
    JSON.stringify({ body: JSON.stringify({ password }) }),
    '{"body":"{\\"password\\":…}',
  ],
  ['a header', `Authorization: Basic ${password} x`, 'Authorization: …'],
  ['cookies', `Set-Cookie: a=1; session=${password}`, 'Set-Cookie: …'],
  ['a bearer token', `Refused bearer ${password}`, 'Refused bearer …'],
  ['a bare token', `No customer for ${secret}`, 'No customer for …'],
  [
    'an error with fields',
    Object.assign(new Error('Refused'), { password, token: secret }),
    'Refused',
  ],
  ['a cause', new Error('Refused', { cause: new Error(secret) }), 'Refused'],
  ['an unreadable text', unreadable(password), "Unexpected token 'h' is not valid JSON"],
  [
    'an unreadable text in Safari',
    new SyntaxError(`JSON Parse error: Unexpected identifier "${password}"`),
    'JSON Parse error: Unexpected identifier',
  ],
  [
    'a GraphQL error',
    new GraphQLError(
      `Variable "$p" got invalid value "${password}"; Int cannot represent "${password}"`,
      { extensions: { secret } },
    ),
    'Variable "$p" got an invalid value',
  ],
  ['a circular object', circular, 'No message'],
  ['a list', [{ message: secret }], 'No message'],
  ['nothing', undefined, 'undefined'],
  ['null', null, 'No message'],
  [
    'a content key',
    'No texts for zuviz3-party-id-account-linking-modal-webview',
    'No texts for zuviz3-party-id-account-linking-modal-webview',
  ],
])('hides the secrets in %s', (_, thrown, message) => {
  const told = describeFailure(thrown);
  expect(told.message).toBe(message);
  expect(JSON.stringify(told)).not.toMatch(new RegExp(`${password}|eyJ|c2ln`));
});

test('processes a very long text quickly', () => {
  const start = Date.now();
  describeFailure('a-'.repeat(50_000));
  expect(Date.now() - start).toBeLessThan(1000);
});
