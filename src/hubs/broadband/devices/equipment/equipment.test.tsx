import { fireEvent, screen } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import { ExtenderDetailScreen } from './ExtenderDetailScreen';
import { HubDetailScreen } from './HubDetailScreen';

/** Opens one of Amara's pods by its name, or an unregistered pod by its serial number. */
async function openPod(name: string) {
  const standIn = createStandIn();
  const pod = standIn.personas.find('amara')?.home?.pods.find((pod) => pod.name === name);
  const reference = pod?.reference ?? name;
  const app = renderHomeWifi(<ExtenderDetailScreen route={{ params: { reference } }} />, {
    standIn,
  });
  await screen.findByText(/^(Online|Offline)$/);
  return { ...app, reference };
}

const ways = [
  'Where to put your pod',
  'Connect this pod',
  'Reconnect this pod',
  'Pod won’t connect?',
  'About this pod',
];

test.each([
  ['Landing', ['Where to put your pod', 'About this pod']],
  ['Garden room', ['Reconnect this pod', 'Pod won’t connect?', 'About this pod']],
  ['AS71A20E93', ['Connect this pod']],
])('the page of "%s" offers %j', async (name, offered) => {
  await openPod(name);
  expect(ways.filter((text) => screen.queryByText(text))).toEqual(offered);
});

test.each([
  ['Landing', 'Where to put your pod', true],
  ['Garden room', 'Reconnect this pod', false],
  ['AS71A20E93', 'Connect this pod', false],
])(
  'on the page of "%s", "%s" stores the purpose of the walkthrough',
  async (name, text, onlyPlacementTips) => {
    const { store, unhandledActions, reference } = await openPod(name);
    fireEvent.press(screen.getByText(text));

    expect(store.getState().corvane.podOnboarding).toEqual({
      onlyPlacementTips,
      podReference: onlyPlacementTips ? undefined : reference,
    });
    expect(unhandledActions).toMatchObject([
      { params: { screen: ScreenNames.CORV_POD_INTRO_MODAL, params: { pod: '.location' } } },
    ]);
  },
);

test('the hub’s page lists neither devices connected through a pod nor offline devices', async () => {
  renderHomeWifi(<HubDetailScreen />);
  fireEvent.press(await screen.findByText('Show all'));
  await screen.findByText('Orvo Brio box');
  expect(screen.queryByText(/^(Study computer|Printer)$/)).toBeNull();
});
