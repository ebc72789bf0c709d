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

const write = (sections: PodDraft['sections']) => (standIn: StandIn) =>
  standIn.content.publish(pod(PROMPT_POD_KEY, { sections }));

const onePage = write([
  { heading: 'No picture, so no page' },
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
    { standIn, hears: { emitSessionContextUpdate } },
  );
  return emitSessionContextUpdate;
}

beforeEach(() => {
  jest.restoreAllMocks();
  stored.clear();
});

test('a refusal of the system’s question counts as asked, and is reported', async () => {
  const told = start();
  fireEvent.press(await screen.findByText('Yes'));
  await act(async () => {});
  answerAlert('Don’t allow');

  await screen.findByText('App');
  expect(stored.get('push_notifications_prompted')).toBe('true');
  await waitFor(() =>
    expect(told.mock.calls).toEqual([
      ['app.push.event', 'NotificationPrompt', { notificationOptIn: false }],
    ]),
  );
});

test('so does a question that fails', async () => {
  jest.spyOn(push, 'enableUserNotifications').mockRejectedValue(new Error('Down'));
  start();
  fireEvent.press(await screen.findByText('Yes'));
  await screen.findByText('App');
  expect(stored.get('push_notifications_prompted')).toBe('true');
});

test('storage that can be neither read nor written locks nobody out', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(storage, 'getItem').mockRejectedValue(new Error('Locked'));
  jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('Locked'));
  const told = start();
  fireEvent.press(await screen.findByText('No'));
  await screen.findByText('App');
  expect(told).not.toHaveBeenCalled();
});

test.each<[string, (standIn: StandIn) => unknown]>([
  ['fails', ({ faults }) => faults.set('content', { status: 503 })],
  ['stays silent', ({ faults }) => faults.set('content', { delay: 60_000 })],
  ['is missing', ({ content }) => content.withdraw(PROMPT_POD_KEY)],
  ['has no last button', write([{ picture: 'notifications', heading: 'Hello' }])],
])('when the pod %s, the app opens and the next start asks again', async (_, arrange) => {
  start(arrange);
  await screen.findByText('App', {}, { timeout: 8000 });
  expect([...stored.keys()].filter((key) => key.startsWith('push_notifications'))).toEqual([]);
});

test('a browser is not asked, and waits for nothing', () => {
  jest.replaceProperty(device, 'os', 'web');
  start();
  expect(screen.getByText('App')).toBeOnTheScreen();
});
