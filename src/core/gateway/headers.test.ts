import { remoteValues } from 'platform/remoteConfig/memory';
import { readOperations } from 'testing/readOperations';
import { getGatewayHeaders } from './headers';

const user = { locale: 'en-IE', adobeAmcvData: 'visitor' } as const;

const getHeaders = (query: string, sessionId = 'session') => {
  const headers = getGatewayHeaders(query, user, 'token', 'tracking', sessionId);
  expect(headers).toMatchObject({
    authorization: 'Bearer token',
    'kova-app-context': '{"kovaVersion":"10.0.0"}',
  });
  const { authorization, 'X-API-TOKEN': _, 'kova-app-context': __, ...others } = headers;
  return others;
};

test('the operation’s name determines its sales headers', () => {
  expect(getHeaders('query UserProfile')).toEqual({});
  expect(getHeaders('query Experiments')).toEqual({});
  expect(getHeaders('query FetchBasket')).toEqual({
    'x-orvo-session-id': 'session',
    'Orvo-Session-Context': 'my-orvo-tv',
  });
  expect(getHeaders('mutation UpdateBasket($filter: CatalogueProductFilter)', '')).toEqual({
    'Orvo-Session-Context': 'catalogue-details',
  });
});

test('only these operations contain a word that adds headers', () => {
  remoteValues.feature_flag_send_tracking_id_to_vantor = true;

  const withHeaders = readOperations().filter((text) => Object.keys(getHeaders(text)).length > 0);

  // The words are found anywhere in the text. If a new operation should not send these headers,
  // rename what matches.
  expect(withHeaders.map((text) => /\w+ \w+/.exec(text)?.[0]).sort()).toEqual([
    'mutation UpdateBasket',
    'query CatalogueProduct',
    'query CustomerGuidanceAndActions',
    'query Experiments',
    'query FetchBasket',
    'query Personalisations',
    'query VipRewards',
    // Only the type of its variable matches.
    'query catalogueProducts',
  ]);
});

test('remote settings enable the headers for the customer, language and session', () => {
  remoteValues.feature_flag_send_tracking_id_to_vantor = true;
  remoteValues.feature_flag_send_accept_language_to_vantor = true;
  remoteValues.feature_flag_always_enable_session_header = true;

  const everyone = { 'Accept-Language': 'en-IE', 'x-orvo-session-id': 'session' };
  expect(getHeaders('query UserProfile')).toEqual(everyone);
  expect(getHeaders('query VipRewards')).toEqual({
    ...everyone,
    'x-orvo-sidtrk01': 'tracking',
    'x-orvo-amcv': 'visitor',
  });
});
