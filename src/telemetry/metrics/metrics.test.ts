import { buildSettings } from 'platform/buildSettings';
import { signInTo } from 'testing/signInTo';
import { createConsumers } from '../dataLayer/createConsumers';
import { createDataLayer } from '../dataLayer/createDataLayer';
import type { RedactionRules } from '../dataLayer/redactionRules';
import { extractQueryName } from './extractQueryName';

const logger = { info: jest.fn(), warn: jest.fn(), error: jest.fn(), forceFlush: jest.fn() };
const settings = { ...buildSettings };
const settle = () => new Promise((resolve) => setTimeout(resolve, 50));

const request = {
  url: '/graphql',
  method: 'POST',
  duration: 80,
  error: false,
  timestamp: 0,
  requestPayload: '{"query":"mutation rename { hunter2 }"}',
};

async function start(rules: RedactionRules = {}) {
  const { standIn } = signInTo();
  const { setConsumers, emitEvent } = createDataLayer({ os: 'ios', sessionId: 's1' });
  setConsumers(createConsumers(logger, rules, () => false));
  await settle();
  const report = async () => {
    emitEvent('app.component.lifecycle.load', 'bill', { duration: 250 });
    emitEvent('app.component.lifecycle.load', 'tv', { timeToLoadMillis: 300 });
    emitEvent('app.network.request', 'interceptor', request);
    emitEvent('app.network.request', 'interceptor', { url: '/incomplete' });
    await settle();
    return standIn.performance.list();
  };
  return { standIn, emitEvent, report };
}

beforeEach(() => {
  jest.clearAllMocks();
  Object.assign(buildSettings, settings);
});

test('posts load times and requests to the service, without the request’s body', async () => {
  const { report, emitEvent } = await start();
  const { loadTimes, requests } = await report();
  expect(loadTimes).toMatchObject([
    { componentName: 'bill', tti: 250, sessionId: 's1', prNumber: 'N/A' },
  ]);
  expect(requests).toMatchObject([
    {
      screenName: 'Onboarding',
      queryName: 'rename',
      statusCode: null,
      testExecutionId: 'execution-local',
      requestTimestamp: '1970-01-01T00:00:00.000Z',
      additionalMetrics: { requestSize: 45, responseSize: null },
    },
  ]);
  expect(JSON.stringify(requests)).not.toContain('hunter2');

  emitEvent('app.network-metrics.navigate', 'tv.screen');
  expect((await report()).requests[1]).toMatchObject({ screenName: 'tv.screen' });
});

test('applies the operator’s redaction rules to network records', async () => {
  const { report } = await start({ metaData: { requestPayload: true, timestamp: true } });
  expect((await report()).requests).toMatchObject([
    { queryName: 'UnknownGraphQLQuery', requestTimestamp: null },
  ]);
});

test.each([
  [{ KOVA_BUILD_ENV: 'production', PERFORMANCE_API_ENABLED: 'TRUE' }, [1, 0]],
  [{ PERFORMANCE_API_ENABLED: undefined }, [0, 1]],
])('a build with %j posts %j load times and requests', async (changes, counts) => {
  Object.assign(buildSettings, changes);
  const { loadTimes, requests } = await (await start()).report();
  expect([loadTimes.length, requests.length]).toEqual(counts);
});

test('logs failed posts', async () => {
  const { standIn, report } = await start();
  standIn.faults.set('performance', { status: 503 });
  await report();
  expect(logger.error.mock.calls.map(([{ custom }]) => custom.error).sort()).toEqual([
    'Failed to send log to PostgreSQL: 503',
    'Request failed with status code 503',
  ]);
});

test.each([
  ['/graphql', { operationName: 'Bill', query: 'query Other { a }' }, 'Bill'],
  ['/vantor', { operationName: '', query: '\n query UserProfile($a: B) { a }' }, 'UserProfile'],
  ['/graphql', { query: 'QUERY Loud Query { a }' }, 'Loud'],
  ['/graphql', { query: '{ me }' }, 'UnknownGraphQLQuery'],
  ['/graphql', { query: 'me' }, 'UnknownGraphQLQuery'],
  ['/graphql', undefined, 'UnknownGraphQLQuery'],
  ['https://orvo.example/api/customer', { operationName: 'Bill' }, 'customer'],
])('a request to %s with the body %j has the name %s', (url, body, name) => {
  expect(extractQueryName(url, body)).toBe(name);
});
