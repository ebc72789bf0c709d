import { readFileSync } from 'node:fs';
import { selectCorvPodSerialNumbers, selectCustomer, selectUserProducts } from 'core/customer';
import { createStandIn } from '../createStandIn';

const address = 'http://operator.test/stand-in';

function signIn(personaId: string) {
  const standIn = createStandIn();
  const { accessToken } = standIn.sessions.issue(personaId);

  const ask = (operation: string) =>
    standIn.respond(
      new Request(`${address}/gateway/graphql`, {
        method: 'POST',
        headers: { authorization: `Bearer ${accessToken}`, 'content-type': 'application/json' },
        body: JSON.stringify({
          query: readFileSync(`src/core/operations/${operation}.graphql`, 'utf8'),
        }),
      }),
    );
  const read = async (operation: string) => {
    const { data, errors } = await (await ask(operation)).json();
    expect(errors).toBeUndefined();
    return data;
  };
  return { standIn, accessToken, ask, read };
}

test.each([
  ['amara', 'en-GB', 'tv=true|broadband=true|mobile=true|talk=true|zelt=false|smartHome=true'],
  ['niamh', 'en-IE', 'tv=true|broadband=true|mobile=false|talk=true|zelt=false|smartHome=false'],
  ['carys', 'en-GB', 'tv=false|broadband=true|mobile=false|talk=false|zelt=true|smartHome=false'],
  ['jamie', 'en-GB', 'tv=false|broadband=false|mobile=true|talk=false|zelt=false|smartHome=false'],
  ['priya', 'en-GB', 'tv=false|broadband=true|mobile=false|talk=false|zelt=false|smartHome=false'],
  ['tom', 'en-GB', 'tv=true|broadband=false|mobile=false|talk=false|zelt=false|smartHome=false'],
])('the customer %s has the locale %s and the products %s', async (id, locale, holdings) => {
  const { read } = signIn(id);
  const customer = selectCustomer(await read('userProfile'));
  expect([customer.locale, customer.portfolio.productsString]).toEqual([locale, holdings]);
  expect(selectUserProducts(await read('userProducts')).portfolio.products.size).toBeGreaterThan(0);
});

test('merges mini boxes into one entry, but not pods', async () => {
  const products = await signIn('amara').read('userProducts');
  const { holdings } = selectUserProducts(products).portfolio.products;
  expect(holdings.match(/ORVO_BRIO_MINI/g)).toHaveLength(1);
  expect(selectCorvPodSerialNumbers(products)).toHaveLength(3);
});

test('permissions and pending actions depend on the customer', async () => {
  const allowed = async (id: string) =>
    (await signIn(id).read('userProfile')).identity.permissions[0];
  expect(await allowed('amara')).toEqual({ id: 'CAN_ACCESS_KOVA', authorised: true });
  expect(await allowed('tom')).toEqual({ id: 'CAN_ACCESS_KOVA', authorised: false });

  const { identity } = await signIn('priya').read('primeAuthorization');
  expect(identity.primeAuthorization.actions).toEqual([{ name: 'VERIFY_EMAIL' }]);
});

test('an expired token requires a refresh, and an ended session a new sign-in', async () => {
  const { standIn, accessToken, ask } = signIn('amara');

  standIn.sessions.expireAccessTokens();
  const expired = await ask('userProfile');
  expect(expired.status).toBe(200);
  expect((await expired.json()).errors[0].cause.errorCodes).toEqual([401]);

  standIn.sessions.end(accessToken);
  const ended = await ask('userProfile');
  expect(ended.status).toBe(401);
  expect((await ended.json()).errors[0].message).toBe('Vantor invalid unauthenticated user call');
});

test('a journey belongs to the sales session that every response names', async () => {
  const { ask } = signIn('niamh');
  const first = await ask('userProfile');
  const journey = await ask('startJourney');
  const { sessionId, intent } = (await journey.json()).data.sales.journeyManagement.start;
  expect(intent.locale).toBe('en-IE');
  for (const response of [first, journey]) {
    expect(response.headers.get('set-cookie')).toContain(`__Secure-orvoCEdtsid=${sessionId};`);
    expect(response.headers.get('x-set-cookie')).toBe(response.headers.get('set-cookie'));
  }
});

test('the stub gateway selects the customer by the name in a header', async () => {
  const { standIn } = signIn('amara');
  const nameOf = async (personaId: string) => {
    const response = await standIn.respond(
      new Request(`${address}/stub-gateway/graphql`, {
        method: 'POST',
        headers: { 'x-orvo-call-id': personaId, 'content-type': 'application/json' },
        body: JSON.stringify({ query: '{ me { customerDetails { firstName } } }' }),
      }),
    );
    return (await response.json()).data.me.customerDetails.firstName;
  };
  expect(await nameOf('carys')).toBe('Carys');
  expect(await nameOf('whoever')).toBe('Amara');
});
