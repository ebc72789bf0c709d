import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { remoteValues } from 'platform/remoteConfig/memory';
import { refetchAll } from 'testing/refetchAll';
import { renderInApp } from 'testing/renderInApp';
import { journey } from '../../../../../stand-in/content/editor';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import { spend } from '../../../../../stand-in/mobile/stashpot';
import { StashpotRewardsModal } from './StashpotRewardsModal';

const name = ScreenNames.STASHPOT_REWARDS_MODAL;

async function openSheet(params: object, standIn = createStandIn()) {
  const routes = [{ name, component: StashpotRewardsModal }];
  const app = renderInApp(null, { standIn, routes, opens: { name, params } });
  await screen.findByText('All phones');
  await refetchAll(app.queryClient);
  return app;
}

const listTiles = () =>
  screen
    .getAllByTestId(/-stashpot-rewards-tile$/)
    .map(({ props }) => /rewards_(\w+)-/.exec(props.testID)?.[1]);

test('shows the rewards in order, and no tile for rolling data if the customer cannot roll', async () => {
  remoteValues.feature_flag_show_native_stashpot_roll_data_screen = true;
  await openSheet({ canRollData: 'false' });
  expect(screen.getByTestId('data-remaining-text')).toHaveTextContent('12.5GB Saved');
  expect(listTiles()).toEqual(
    ['devices', 'tablets', 'accessories'].flatMap((it) => [`${it}_featured`, `${it}_browse`]),
  );
});

test('shows the new balance after the customer has exchanged data on the website', async () => {
  const routes = [
    { name, component: StashpotRewardsModal },
    { name: ScreenNames.DYNAMIC_HEIGHT_WEB_VIEW_MODAL },
  ];
  const { navigation, persona } = renderInApp(null, { routes, opens: { name } });
  fireEvent.press(await screen.findByText('All phones'));
  spend(persona.mobile, 10);
  act(() => navigation.goBack());
  expect(await screen.findByText('2.5GB')).toBeOnTheScreen();
});

test('the last tile replaces the sheet with the one for rolling data', async () => {
  remoteValues.feature_flag_show_native_stashpot_roll_data_screen = true;
  const { unhandledActions } = await openSheet({ canRollData: true, hasEnoughDataToRoll: true });
  fireEvent.press(screen.getByText('Rather have the data?'));
  expect(unhandledActions).toMatchObject([
    {
      name: ScreenNames.STASHPOT_ROLL_DATA_MODAL_NAVIGATOR,
      params: { params: { hasEnoughDataToRoll: true } },
    },
  ]);
});

test.each([
  ['the configured link', false, 'https://www.orvo.example/hub/mobile/stashpot'],
  ['its own URL if that link fails to load', true, 'https://www.orvo.example/own'],
])('if data is rolled on the website, the last tile opens %s', async (_, isLinkDown, url) => {
  remoteValues.feature_flag_show_native_stashpot_roll_data_screen = false;
  const standIn = createStandIn();
  standIn.content.publish(
    journey('stashpot_rewards_options', {
      tile: { type: 'primary', title: 'Roll it', body: '', picture: 'simSpot' },
      opens: 'https://www.orvo.example/own',
    }),
  );
  if (isLinkDown) standIn.faults.set('content', { when: 'kova-v2/link', status: 500 });
  const { unhandledActions } = await openSheet({}, standIn);
  fireEvent.press(screen.getByText('Roll it'));
  expect(unhandledActions).toMatchObject([{ params: { title: 'Orvo Stashpot', url } }]);
});
