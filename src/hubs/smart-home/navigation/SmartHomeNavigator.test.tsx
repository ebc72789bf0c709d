import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { EventError } from 'helpers/events';
import { ScreenNames } from 'helpers/screens';
import { openedInBrowser } from 'platform/systemBrowser/memory';
import { formatTilesWithPrefix } from 'telemetry/analytics/tiles';
import { answerAlert } from 'testing/answerAlert';
import { refetchAll } from 'testing/refetchAll';
import { renderInApp } from 'testing/renderInApp';
import { createStandIn, type StandIn } from '../../../../stand-in/createStandIn';
import { smartHomePlan } from '../../../../stand-in/personas/products';
import { SmartHomeNavigator } from './SmartHomeNavigator';

const management = 'zuviz3.smartHome.management';

function openTab(as: string, arrange?: (standIn: StandIn) => void) {
  const standIn = createStandIn();
  arrange?.(standIn);
  const reports: string[][] = [];
  const [trackPress, emitEvent] = [jest.fn(), jest.fn()];
  const app = renderInApp(<SmartHomeNavigator sharedScreens={[]} />, {
    as,
    standIn,
    routes: [{ name: ScreenNames.WEB_VIEW_MODAL }],
    spies: {
      trackPress,
      emitEvent,
      trackHub(hub, name, data) {
        if (hub === 'smart-home')
          reports.push(Object.values(formatTilesWithPrefix(name, data?.tiles)));
      },
    },
  });
  const reported = () => waitFor(() => expect(reports).toHaveLength(1));
  return { ...app, standIn, reports, reported, trackPress, emitEvent };
}

const customer = (...tiles: string[]) => tiles.map((tile) => `main-customer:${tile}`);

test('the hub shows how many devices there are, and reports its tiles once for each visit', async () => {
  const { reports, reported, navigation } = openTab('amara');
  await reported();
  expect(reports[0]).toEqual(
    customer(
      `hero:${management}.hero`,
      'your-products:p1:indoor-camera',
      'your-products:p2:leak-sensor',
      'smarthome-signposting:open-smarthome-app',
      'view-your-bill:multiple-device-active-plan',
      'orvo-protect:orvoprotect-tile',
      'help-and-support:get-help',
    ),
  );
  screen.getByLabelText('Indoor camera, You have 2');
  screen.getByLabelText('Leak sensor, You have 1');

  fireEvent.press(screen.getByTestId('smart-home-bill-tile'));
  expect(navigation.getCurrentRoute()?.params).toMatchObject({
    url: 'https://www.orvo.example/bill/smart-home',
  });
  act(() => navigation.goBack());
  expect(reports).toEqual([reports[0], reports[0]]);
});

test.each([
  ['carys', true],
  ['jamie', false],
])('%s sees the sales page (with the insurance tile: %s)', async (name, isInsured) => {
  const { reports, reported } = openTab(name);
  await reported();
  const sections = new Set(reports[0]?.map((tile) => tile.split(':')[1]));
  const insurance = isInsured ? ['orvo-protect'] : [];
  expect([...sections]).toEqual([
    'hero',
    ...insurance,
    'your-home-but-smarter',
    'expand-smarthome',
  ]);
  expect(!!screen.queryByTestId('orvo-protect-tile')).toBe(isInsured);
  expect(screen.queryByTestId('promo-card')).toBeNull();
});

test('after a purchase, the sales page stays until the next start', async () => {
  const { persona, queryClient, navigation } = openTab('jamie');
  await screen.findByTestId('smart-home-carousel-heading');
  const amara = createStandIn().personas.find('amara');
  Object.assign(persona.me.portfolio ?? {}, amara?.me.portfolio);
  await refetchAll(queryClient);
  expect(navigation.getCurrentRoute()?.name).toBe(ScreenNames.SMART_HOME_PROSPECT_SCREEN);
  expect(screen.getByTestId('smart-home-carousel-heading')).toBeOnTheScreen();
});

test('the hub replaces the sales page if the stored profile is older than the purchase', async () => {
  const { navigation, queryClient, standIn } = openTab('amara', ({ faults }) =>
    faults.set('gateway', { when: 'query UserProfile', delay: 60_000 }),
  );
  const stored = { me: { portfolio: { smartHome: false } } };
  act(() => void queryClient.setQueryData(['UserProfile', {}], stored, { updatedAt: 1 }));
  await screen.findByTestId('smart-home-carousel-heading');
  const place = () => navigation.getCurrentRoute()?.name;
  expect(place()).toBe(ScreenNames.SMART_HOME_PROSPECT_SCREEN);

  standIn.faults.clear();
  await refetchAll(queryClient);
  expect(place()).toBe(ScreenNames.SMART_HOME_MANAGEMENT_SCREEN);
});

test.each([
  ['STECH_SUB_1', 'PREACTIVE', 'plain', 'single-device-plan-preactive'],
  ['STECH_SUB_1', 'ACTIVE', 'pressable', 'single-device-active-plan'],
  ['STECH_SUB_1', 'PENDING_CANCEL', 'pressable', 'single-device-plan-pending-cancellation'],
  ['STECH_SUB_2', 'PREACTIVE', 'plain', 'multiple-device-plan-preactive'],
  ['STECH_SUB_2', 'PENDING_CANCEL', 'pressable', 'multiple-device-plan-pending-cancellation'],
  ['STECH_SUB_2', 'RESTRICTED', 'pressable', '<untitled>'],
  ['STECH_SUB_9', 'ACTIVE', 'pressable', '<untitled>'],
] as const)(
  'for the plan %s with the status %s, the bill tile is %s',
  async (plan, status, kind, name) => {
    const { reports, reported } = openTab('amara', ({ personas }) =>
      personas
        .find('amara')
        ?.me.portfolio?.products?.unshift(smartHomePlan(plan, 'Plan', { status })),
    );
    await reported();
    const tile = screen.getByTestId(`${kind === 'plain' ? 'preactive-' : ''}smart-home-bill-tile`);
    expect(tile).toHaveTextContent(plan === 'STECH_SUB_2' ? /Smart Home Plus/ : /Smart Home Solo/);
    expect(reports[0]).toContainEqual(expect.stringContaining(`view-your-bill:${name}`));
  },
);

test('the sign-posting card opens the other app only after the customer has confirmed', async () => {
  const { trackPress } = openTab('gwen');
  const button = await screen.findByRole('button', { name: 'Open the app' });
  fireEvent.press(button);
  answerAlert('Cancel');
  expect(openedInBrowser).toEqual([]);

  fireEvent.press(button);
  answerAlert('OK');
  expect(openedInBrowser).toEqual(['https://smarthome.orvo.example/app']);
  expect(trackPress.mock.calls.map(([, element]) => element)).toEqual([
    'open-smarthome-app',
    'cancel',
    'open-smarthome-app',
    'ok',
  ]);
});

describe('when requests fail', () => {
  test.each(['amara', 'jamie'])('%s can retry a content page that failed to load', async (name) => {
    const { reports, reported } = openTab(name, ({ faults }) =>
      faults.set('content', { when: 'smartHome', status: 500, times: 1 }),
    );
    const retry = await screen.findByRole('button', { name: 'Try again' });
    expect(reports).toEqual([]);
    fireEvent.press(retry);
    await reported();
  });

  test('a failed refetch hides nothing', async () => {
    const { standIn, queryClient, reports, reported } = openTab('amara');
    await reported();
    standIn.faults.set('gateway', { status: 500 });
    standIn.faults.set('content', { status: 500 });
    await refetchAll(queryClient);

    screen.getByText('Indoor camera');
    screen.getByTestId('smart-home-bill-tile');
    screen.getByTestId('orvo-protect-tile');
    expect(reports).toHaveLength(1);
  });

  test('while the actions are loading, shows a placeholder and reports no visit', async () => {
    const { reports } = openTab('amara', ({ faults }) =>
      faults.set('gateway', { when: 'Actions', delay: 60_000 }),
    );
    await screen.findByText('Indoor camera');
    screen.getByTestId('shimmer-placeholder');
    expect(reports).toEqual([]);
  });

  test('without the actions, hides only the insurance, and a later response reports no second visit', async () => {
    const { reports, reported, queryClient } = openTab('gwen', ({ faults }) =>
      faults.set('gateway', { when: 'Actions', status: 500, times: 1 }),
    );
    await reported();
    expect(reports[0]?.join()).not.toContain('orvo-protect');
    expect(screen.queryByTestId(/shimmer-placeholder|promo-card/)).toBeNull();

    await refetchAll(queryClient);
    await screen.findByTestId('promo-card');
    expect(reports).toHaveLength(1);
  });

  test('reports a missing pod once, and hides the insurance offer without the tile’s pod', async () => {
    const cmsKey = `${management}.orvoProtectTile`;
    const { emitEvent, reported } = openTab('gwen', ({ content }) => content.withdraw(cmsKey));
    await reported();
    expect(screen.queryByTestId('promo-card')).toBeNull();
    expect(emitEvent.mock.calls.filter(([event]) => event === EventError.CMS_ERROR)).toEqual([
      [EventError.CMS_ERROR, expect.any(String), { cmsKey, cmsStack: 'ccv2' }],
    ]);
  });
});

test('the tab is not empty if its page has not been published', async () => {
  openTab('jamie', ({ content }) => content.withdraw('zuviz3.smartHome.prospect'));
  expect(await screen.findByText('Try again')).toBeOnTheScreen();
});
