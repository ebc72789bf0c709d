/*
 * Runs the content hooks inside the app and checks both their results and the requests they cause.
 * Each test passes its hooks to runQueries, which publishes the same small set of content and
 * renders QueryRunner. That component stores the latest hook results in the shared `queries`
 * variable, where getResults reads them once they have all succeeded.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import { act, waitFor } from '@testing-library/react-native';
import { setUser } from 'core/store/userSlice';
import { EN_IE } from 'helpers/locales';
import { remoteValues } from 'platform/remoteConfig/memory';
import { renderInApp } from 'testing/renderInApp';
import { media, page, product, publish } from '../../../stand-in/content/editor';
import { createStandIn } from '../../../stand-in/createStandIn';
import {
  useContentStackPageVariant,
  useContentStackPod,
  useContentStackProductVariant,
  useFormField,
  useMediaVariant,
} from '.';

type Query = Pick<UseQueryResult, 'data' | 'status'>;

let queries: Query[] = [];

/**
 * Hooks must be called from a component, so this one calls them and renders nothing. Each render
 * replaces `queries`.
 */
function QueryRunner({ useQueries }: { useQueries: () => Query[] }) {
  queries = useQueries();
  return null;
}

function runQueries(useQueries: () => Query[], options?: Parameters<typeof renderInApp>[1]) {
  const standIn = createStandIn();
  // The key "shop" exists in two stacks with different titles, so a cache that ignored the stack
  // would return the wrong page for one of them.
  standIn.content.publish(
    page('shop', ({ local }) => ({ title: local('£12', '€14'), pods: { '.a': { body: 'Hi' } } })),
    page('shop', { stack: 'zelt', title: 'Streaming' }),
    product('SPORT', { stack: 'zelt', heading: 'Sport', price: { recurring: 20 } }),
    media({ 'bill.icon': 'billSpot' }),
    publish('formField', [{ key: 'name', label: 'Name' }, { key: 'age' }]),
  );

  // A failed `expect` makes waitFor try again, and each attempt reads `queries` anew because a
  // render may have replaced the array.
  const getResults = () =>
    waitFor(() => {
      for (const { status } of queries) expect(status).toBe('success');
      return queries.map(({ data }) => data);
    });
  return {
    ...renderInApp(<QueryRunner useQueries={useQueries} />, { standIn, ...options }),
    getResults,
  };
}

test('caches pages by stack and by country, and returns null for an unknown page', async () => {
  const { getResults, store } = runQueries(() => [
    useContentStackPageVariant('shop'),
    useContentStackPageVariant('shop', {}, 'zelt'),
    useContentStackPageVariant('unknown'),
  ]);
  expect(await getResults()).toMatchObject([{ title: '£12' }, { title: 'Streaming' }, null]);

  // `void` keeps the dispatched action from becoming the return value of the callback that `act`
  // runs.
  act(() => void store.dispatch(setUser({ locale: EN_IE })));
  expect((await getResults())[0]).toMatchObject({ reference: 'shop', title: '€14' });
});

test('loads pods, media and form fields by their keys', async () => {
  const { getResults } = runQueries(() => [
    useContentStackPod(['shop.a']),
    useMediaVariant(['bill.icon']),
    useFormField({ keys: ['name'] }),
  ]);
  expect(await getResults()).toMatchObject([
    [{ reference: 'shop.a', body: 'Hi' }],
    [{ attributes: { key: 'bill.icon', asset: { content_type: 'image/svg+xml' } } }],
    [{ reference: 'name', label: 'Name' }],
  ]);
});

test('sends no request without media keys', async () => {
  const { getResults, asked } = runQueries(() => [useMediaVariant([])]);
  // The query must still succeed. One that was merely disabled, without data, would never reach
  // "success", and getResults would time out.
  expect(await getResults()).toEqual([[]]);
  // Only content paths count here, so other requests of the app do not affect the test.
  expect(asked.filter((path) => path.includes('/content/'))).toEqual([]);
});

// Without its escapes, the first filter reads `query[key][$in][0]=SPORT`; the second is a single
// JSON value. The trailing `&include` fixes where the filter ends, so an additional condition
// would fail the test.
test.each([
  [false, 'query%5Bkey%5D%5B%24in%5D%5B0%5D=SPORT&include'],
  [true, `query=${encodeURIComponent('{"key":{"$in":["SPORT"]}}')}&include`],
])('loads products with the filter as JSON: %s', async (isOn, filter) => {
  remoteValues.feature_flag_cms_product_query_serialization = isOn;
  const { getResults } = runQueries(() => [useContentStackProductVariant(['SPORT'])]);
  // A spy without its own implementation still calls the original `fetch`, so the query gets its
  // answer as usual.
  const sent = jest.spyOn(globalThis, 'fetch');

  expect(await getResults()).toMatchObject([
    [{ heading: 'Sport', productPrice: { recurring: 20 } }],
  ]);
  // `new Request` accepts a URL as well as a request, so the comparison works for either form of
  // call.
  expect(sent.mock.calls.map(([request]) => new Request(request).url)).toContainEqual(
    expect.stringContaining(`/zelt-content/product_variant?${filter}`),
  );
});

test('traces the request for a page with its key, but not the request for a pod', async () => {
  remoteValues.feature_flag_enable_embrace_trace = true;
  const spies = { startTrace: jest.fn(() => 'trace'), endTrace: jest.fn() };
  await runQueries(() => [useContentStackPageVariant('shop'), useContentStackPod(['shop.a'])], {
    spies,
  }).getResults();

  // Comparing the whole list of calls also proves that the pod's request started no trace.
  expect(spies.startTrace.mock.calls).toEqual([
    ['Content', '/v1/core-content-v2/page_variant - shop', expect.any(String)],
  ]);
  // "trace" is the value that the startTrace spy returned, so this checks that the same trace is
  // ended.
  expect(spies.endTrace.mock.calls).toEqual([['trace']]);
});
