import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Route } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { renderInApp } from 'testing/renderInApp';
import { createStandIn } from '../../../../stand-in/createStandIn';
import {
  DynamicArticleScreen,
  DynamicCampaignScreen,
  DynamicHeroScreen,
  DynamicJourneyScreen,
  DynamicPackageModal,
} from '.';

const name = ScreenNames.DYNAMIC_ARTICLE;

const open = (component: Route['component'], params: object, standIn = createStandIn()) =>
  renderInApp(null, { routes: [{ name, component }], opens: { name, params }, standIn });

test.each<[string, Route['component'], string, string]>([
  ['better-wifi', DynamicArticleScreen, 'Get better WiFi', 'Take me home'],
  ['winter-of-sport', DynamicCampaignScreen, 'A winter of sport', 'Watch on the web'],
  ['orvo-cinema', DynamicHeroScreen, 'Orvo Cinema', 'Start watching'],
  ['moving-home', DynamicJourneyScreen, 'Moving home', 'Get help online'],
  ['ZELT_TV_ORVO_SOVREL', DynamicPackageModal, 'Orvo Sovrel', 'Manage TV Package'],
])(
  '%s can be reloaded after an error, and stays visible if a refetch fails',
  async (id, component, title, button) => {
    const standIn = createStandIn();
    standIn.faults.set('content', { status: 503, times: 1 });
    const { queryClient } = open(component, { id }, standIn);
    const tryAgain = await screen.findByText('Try again');
    expect(screen.getByTestId('back-arrow-button')).toBeOnTheScreen();

    fireEvent.press(tryAgain);
    expect(await screen.findByRole('button', { name: button })).toBeOnTheScreen();

    standIn.faults.set('content', { status: 503 });
    await act(async () => {
      await queryClient.refetchQueries();
      await new Promise((resolve) => setTimeout(resolve));
    });
    expect(screen.getByText(title)).toBeOnTheScreen();
  },
);

test.each([
  [true, 'dynamic-modal-better-wifi'],
  ['true', 'dynamic-modal-better-wifi'],
  ['false', 'screen-better-wifi'],
])('with `modal` %j, renders %s', async (modal, testID) => {
  open(DynamicArticleScreen, { id: 'better-wifi', modal });
  await screen.findByText('Take me home');
  expect(screen.getByTestId(testID)).toBeOnTheScreen();
});

test('a journey without pages shows its tile as the only page', async () => {
  open(DynamicJourneyScreen, { id: 'help-and-support' });
  expect(await screen.findByText('Need a hand?')).toHaveStyle({
    fontSize: 20,
    textAlign: 'center',
  });
  expect(screen.getByTestId('helpSpot-image')).toBeOnTheScreen();
});

test.each([
  ['article', DynamicArticleScreen],
  ['campaign', DynamicCampaignScreen],
  ['journey', DynamicJourneyScreen],
  ['hero page', DynamicHeroScreen],
])('a link to a deleted %s opens the error page, which has a back button', async (_, Screen) => {
  open(Screen, { id: 'last-summer' });
  await screen.findByText('Try again');
  expect(screen.getByRole('button', { name: 'Back to previous' })).toBeOnTheScreen();
});
