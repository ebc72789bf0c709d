import { checkURLForPurchase } from 'webPages/webView/purchases/checkURLForPurchase';
import { createStandIn } from '../createStandIn';
import { readAddress } from './addresses';

function setUp(as = 'amara') {
  const standIn = createStandIn();
  const cookie = `geo=GB;izjgRQum43=${standIn.sessions.issue(as).accessToken};`;
  const ask = (path: string, init?: RequestInit) =>
    standIn.respond(
      new Request(`http://here/stand-in/web${path}`, { headers: { cookie }, ...init }),
    );
  return { standIn, ask };
}

test.each([
  ['/lumira/buy', 'lumira'],
  ['/tv/tallis/buy', 'tallis'],
  ['/shop/mobile/checkout', 'mobile'],
])(
  'an order at %s ends on a page that the app recognises as a purchase',
  async (checkout, purchase) => {
    const { headers } = await setUp().ask(checkout, { method: 'POST' });
    const last = readAddress(new Request(`http://here${headers.get('location')}`));
    expect(checkURLForPurchase(last.href)).toBe(purchase);
  },
);

test.each([
  ['amara', 'MOV_COMP'],
  ['niamh', 'MOV_COMP_ROI'],
  ['rhys', 'ZELT_MOV_COMP'],
])('sells Orvo Cinema to %s as %s', async (as, code) => {
  const { standIn, ask } = setUp(as);
  await ask('/shop/tv/cinema/buy', { method: 'POST' });
  const products = standIn.personas.find(as)?.me.portfolio?.products ?? [];
  const codes = products.map(({ reference }) => reference ?? '');
  expect(codes.filter((held) => held.includes('MOV_COMP'))).toEqual([code]);
});

test('places an order once if its form is sent twice, and again from a newly opened page', async () => {
  const { standIn, ask } = setUp();
  async function openOrder() {
    const page = await (await ask('/tv/tallis/buy')).text();
    const [, address = ''] = /action="\/stand-in\/web([^"]+)"/.exec(page) ?? [];
    return address.replace('&#38;', '&');
  }
  const order = await openOrder();
  // If the response is lost, "Try again" opens the address of the form.
  for (const method of ['POST', 'POST', 'GET']) {
    const { headers } = await ask(order, { method });
    expect(headers.get('location')).toMatch(/\/confirmation$/);
  }
  await ask(await openOrder(), { method: 'POST' });
  const held = standIn.personas.find('amara')?.me.portfolio?.products ?? [];
  expect(held.filter(({ reference }) => reference === 'MULTISCREEN_PUCK')).toHaveLength(2);
});

test('“Try again” after a failed form leads back to the page with the form', async () => {
  const { headers } = await setUp().ask('/myorvo/tv/yours/MOV_COMP/cancel?formId=1');
  expect(headers.get('location')).toBe('/stand-in/web/myorvo/tv/yours/MOV_COMP');
});

test('shows neither a greeting nor a bill once the session has ended', async () => {
  const { standIn, ask } = setUp();
  expect(await (await ask('/help')).text()).toContain('Hello, Amara');
  standIn.sessions.clear();
  expect(await (await ask('/bill')).text()).not.toContain('Amara');
  expect((await ask('/bill/orvo-bill')).status).toBe(401);
});

const form = (fields = {}) => ({ method: 'POST', body: new URLSearchParams(fields) });

test('a SIM that was bought is on its way until it is activated', async () => {
  const { standIn, ask } = setUp('carys');
  const carys = standIn.personas.find('carys');
  await ask('/shop/mobile/checkout', form({ option: '50GB' }));
  expect(carys?.orders).toMatchObject([{ title: '50GB SIM plan' }]);
  await ask(`/hub/mobile/activate-sim/${carys?.mobile.sims[0]?.id}`, form());
  expect(carys?.orders).toEqual([]);
});

test.each([
  ['amara', false],
  ['jamie', true],
])(
  'after an order for a Lumira, the app treats %s as having TV over the internet: %s',
  async (as, expected) => {
    const { standIn, ask } = setUp(as);
    await ask('/lumira/buy', form({ option: 'small' }));
    expect(!!standIn.personas.find(as)?.me.portfolio?.zelt).toBe(expected);
  },
);

test('a renewal extends the contracts that end within a year', async () => {
  const { standIn, ask } = setUp();
  await ask('/shop/broadband/buy', form({ option: '900' }));
  await ask('/myaccount/renew', form());
  const products = standIn.personas.find('amara')?.me.portfolio?.products ?? [];
  const contracts = products.filter(({ contract }) => contract?.endDate);
  expect(contracts.map(({ name, contract }) => [name, contract?.remainingDuration])).toEqual([
    ['Orvo Sovrel', 'P13M'],
    ['25GB SIM plan', 'P13M'],
    ['Full Fibre 900', 'P19M'],
  ]);
});
