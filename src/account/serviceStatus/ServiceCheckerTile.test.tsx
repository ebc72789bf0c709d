import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { fetchFirebase } from 'config/remote';
import { CmsPageVariant } from 'content/page';
import { FontScaleContext } from 'design/theme';
import { remoteValues } from 'platform/remoteConfig/memory';
import { renderInApp } from 'testing/renderInApp';
import { page } from '../../../stand-in/content/editor';
import { serviceCheckerTile } from '../../../stand-in/content/library/serviceStatus/serviceCheckerTile';
import { createStandIn } from '../../../stand-in/createStandIn';
import { describeLastCheck } from './describeLastCheck';
import { ServiceCheckerTile } from './ServiceCheckerTile';

afterEach(() => {
  jest.useRealTimers();
  onlineManager.setOnline(true);
});

test.each([
  ['2025-03-05T10:07', { numberOfMinutes: '1', isPlural: '' }],
  ['2025-03-05T09:59:30', { numberOfMinutes: '1', isPlural: '' }],
  ['2025-03-05T09:45:01', { numberOfMinutes: '14', isPlural: 's' }],
  ['2025-03-05T09:45', { day: '05', month: '03', year: '25', hour: '09', minute: '45' }],
  ['never', { numberOfMinutes: '1', isPlural: '' }],
])('at 10:00, describes a check at %s', (timestamp, values) => {
  expect(describeLastCheck(timestamp, new Date('2025-03-05T10:00')).fieldData).toEqual(values);
});

function open(as: string) {
  const standIn = createStandIn();
  standIn.content.publish(page('hub', { pods: { '.serviceCheckerTile': serviceCheckerTile } }));
  return renderInApp(
    <CmsPageVariant cmsPageKey="hub">
      <FontScaleContext value={1}>
        <ServiceCheckerTile />
      </FontScaleContext>
    </CmsPageVariant>,
    { as, standIn },
  );
}

test.each([
  ['carys', true, /found a problem/, '#DD1717', true],
  ['niamh', true, /could be better/, undefined, false],
  ['carys', false, /Run a quick check/, '#999999', false],
])(
  'for %s, with the service checker on: %s, shows the right status',
  async (as, isOn, words, color, tellsTime) => {
    remoteValues.dynamic_service_checker = isOn;
    const { unhandledActions } = open(as);

    fireEvent.press(await screen.findByText(words));

    expect(screen.getByTestId('service-checker-rag-status-tile')).toHaveTextContent(words);
    const dot = screen.queryByTestId('status-icon');
    if (color) expect(dot).toHaveStyle({ backgroundColor: color });
    else expect(dot).toBeNull();
    expect(screen.queryAllByText('Checked 4 minutes ago')).toHaveLength(Number(tellsTime));
    expect(unhandledActions).toMatchObject([
      { params: { url: 'https://www.orvo.example/servicechecker' } },
    ]);
  },
);

test('updates the time of the last check while the tile is on screen', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  remoteValues.dynamic_service_checker = true;
  open('carys');
  await screen.findByText('Checked 4 minutes ago');
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(screen.getByText('Checked 5 minutes ago')).toBeOnTheScreen();
});

test('the status disappears as soon as the operator switches the service checker off', async () => {
  remoteValues.dynamic_service_checker = true;
  open('carys');
  await screen.findByText(/found a problem/);
  remoteValues.dynamic_service_checker = false;
  await act(fetchFirebase);
  expect(screen.getByText(/Run a quick check/)).toBeOnTheScreen();
});

test.each([
  ['the request fails', true, 500],
  ['the phone is offline', false, 200],
])('no longer says that all is well once %s', async (_, isOnline, status) => {
  remoteValues.dynamic_service_checker = true;
  const { standIn, queryClient } = open('amara');
  await screen.findByText(/running well/);
  const refetch = () =>
    act(() => void queryClient.invalidateQueries({ queryKey: ['ServiceChecker'] }));

  standIn.faults.set('gateway', { status, when: 'ServiceChecker' });
  onlineManager.setOnline(isOnline);
  refetch();
  expect(await screen.findByText(/Run a quick check/)).toBeOnTheScreen();

  standIn.faults.clear();
  act(() => onlineManager.setOnline(true));
  refetch();
  expect(await screen.findByText(/running well/)).toBeOnTheScreen();
});
