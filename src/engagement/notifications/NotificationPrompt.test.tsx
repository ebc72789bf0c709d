import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { device } from 'platform/device';
import { push } from 'platform/push';
import { storage, stored } from 'platform/storage/memory';
import { Text } from 'react-native';
import { answerAlert } from 'testing/answerAlert';
import { renderInApp } from 'testing/renderInApp';
import { type PodDraft, pod } from '../../../stand-in/content/editor';
import { createStandIn, type StandIn } from '../../../stand-in/createStandIn';
import { NotificationPrompt } from './NotificationPrompt';
import { PROMPT_POD_KEY } from './promptPages';

const publishPrompt = (sections: PodDraft['sections']) => (standIn: StandIn) =>
  standIn.content.publish(pod(PROMPT_POD_KEY, { sections }));

const onePage = publishPrompt([
  { heading: 'Skipped, because it has no picture' },
  { picture: 'notifications', heading: 'Hello', buttons: { '.yes': 'Yes', '.no': 'No' } },
]);

function start(arrange: (standIn: StandIn) => unknown = onePage) {
  const standIn = createStandIn();
  arrange(standIn);
  const emitSessionContextUpdate = jest.fn();
  renderInApp(
    <NotificationPrompt>
      <Text>App</Text>
    </NotificationPrompt>,
    { standIn, spies: { emitSessionContextUpdate } },
  );
  return emitSessionContextUpdate;
}

beforeEach(() => {
  jest.restoreAllMocks();
  stored.clear();
});

test('reports a refused permission, and stores that the customer was asked', async () => {
  const emitted = start();
  fireEvent.press(await screen.findByText('Yes'));
  await act(async () => {});
  answerAlert('Don’t allow');

  await screen.findByText('App');
  expect(stored.get('push_notifications_prompted')).toBe('true');
  await waitFor(() =>
    expect(emitted.mock.calls).toEqual([
      ['app.push.event', 'NotificationPrompt', { notificationOptIn: false }],
    ]),
  );
});

test('stores that the customer was asked even if the request fails', async () => {
  jest.spyOn(push, 'enableUserNotifications').mockRejectedValue(new Error('Down'));
  start();
  fireEvent.press(await screen.findByText('Yes'));
  await screen.findByText('App');
  expect(stored.get('push_notifications_prompted')).toBe('true');
});

test('opens the app even if storage fails', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(storage, 'getItem').mockRejectedValue(new Error('Locked'));
  jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('Locked'));
  const emitted = start();
  fireEvent.press(await screen.findByText('No'));
  await screen.findByText('App');
  expect(emitted).not.toHaveBeenCalled();
});

test.each<[string, (standIn: StandIn) => unknown]>([
  ['fails', ({ faults }) => faults.set('content', { status: 503 })],
  ['never loads', ({ faults }) => faults.set('content', { delay: 60_000 })],
  ['is missing', ({ content }) => content.withdraw(PROMPT_POD_KEY)],
  [
    'has no button on its last page',
    publishPrompt([{ picture: 'notifications', heading: 'Hello' }]),
  ],
])('when the pod %s, the app opens and the next start asks again', async (_, arrange) => {
  start(arrange);
  await screen.findByText('App', {}, { timeout: 8000 });
  expect([...stored.keys()].filter((key) => key.startsWith('push_notifications'))).toEqual([]);
});

test('opens immediately in a browser, without asking', () => {
  jest.replaceProperty(device, 'os', 'web');
  start();
  expect(screen.getByText('App')).toBeOnTheScreen();
});
