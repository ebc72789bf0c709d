import { createStandIn } from '../createStandIn';
import { arrangeHome } from './arrangeHome';
import { minute } from './clock';

function visit(id: string) {
  const standIn = createStandIn();
  async function ask(query: string) {
    const request = new Request('http://here/stand-in/stub-gateway/graphql', {
      method: 'POST',
      headers: { 'content-type': 'application/json', 'x-orvo-call-id': id },
      body: JSON.stringify({ query }),
    });
    return (await (await standIn.respond(request)).json()).data;
  }

  return {
    home: standIn.personas.find(id)?.home,
    lookForHub: () => ask('query UserProductsStatus { me { userRoles } }'),
    async listActions() {
      const context = 'context: "HOMEPAGE_CUSTOMER_ACTIONS"';
      const { highlights } = await ask(`{ highlights(channel: "ORVOAPP", ${context}) { id } }`);
      return highlights.map(({ id }: { id: string }) => id);
    },
    async after(minutes: number) {
      jest.setSystemTime(Date.now() + minutes * minute);
      const { broadband } = await ask(
        '{ broadband { isHubActivated wirelessInternetHub { status devices { name } } } }',
      );
      const { status, devices } = broadband.wirelessInternetHub;
      return [broadband.isHubActivated, status, devices.length];
    },
  };
}

beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => jest.useRealTimers());

test('a new hub is online a minute after the app first looks for it, and devices follow', async () => {
  const { lookForHub, after } = visit('isla');
  expect(await after(10)).toEqual([false, 'OFFLINE', 0]);
  await lookForHub();
  expect(await after(0.6)).toEqual([false, 'OFFLINE', 0]);
  await lookForHub();
  expect(await after(0.6)).toEqual([true, 'ONLINE', 1]);
  expect(await after(5)).toEqual([true, 'ONLINE', 3]);
});

test('a hub that is online is no longer suggested, although the app never asked for its state', async () => {
  const { lookForHub, listActions } = visit('isla');
  await lookForHub();
  expect(await listActions()).toEqual(['PLUG_IN_HUB']);
  jest.setSystemTime(Date.now() + 2 * minute);
  expect(await listActions()).toEqual([]);
});

test.each(['isla', 'amara'])(
  'a status set through the control address does not change by itself (%s)',
  async (id) => {
    const { home, lookForHub, after } = visit(id);
    arrangeHome(home, { isActivated: false });
    await lookForHub();
    expect((await after(5))[0]).toBe(false);
  },
);
