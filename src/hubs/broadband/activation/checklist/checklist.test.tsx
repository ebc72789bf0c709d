import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CmsPageVariant } from 'content/page';
import { actions } from 'core/store/corvaneSlice';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import type { ReactElement } from 'react';
import { Text } from 'react-native';
import { answerAlert } from 'testing/answerAlert';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import type { Fault } from '../../../../../stand-in/faults';
import { type Arrangement, arrangeHome } from '../../../../../stand-in/homeWifi/arrangeHome';
import { HomeWifiTiles } from '../../hubScreen/sections/HomeWifiTiles';
import { HubActivationTile } from '../HubActivationTile';
import { FeatureOnboardingTile } from './FeatureOnboardingTile';
import { ResumeFeatureOnboardingSetup } from './ResumeFeatureOnboardingSetup';

const name = ScreenNames.CORV_RESUME_FEATURE_ONBOARDING_SET_UP;
const press = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole('button', { name }));

type Day = { home?: Arrangement; fault?: Fault };

function open(as: string, { home = {}, fault = {} }: Day = {}, element?: ReactElement) {
  const standIn = createStandIn();
  arrangeHome(standIn.personas.find(as)?.home, home);
  standIn.faults.set('gateway', fault);
  const trackScreen = jest.fn();
  const app = renderHomeWifi(element ?? null, {
    as,
    standIn,
    routes: [
      { name, component: ResumeFeatureOnboardingSetup },
      { name: ScreenNames.CORV_ONBOARDING_NAVIGATOR },
    ],
    opens: element ? undefined : { name },
    spies: { trackScreen },
  });
  return {
    ...app,
    tracked: () => trackScreen.mock.calls.map(([screen]) => screen),
    place: () => app.navigation.getCurrentRoute()?.name,
  };
}

describe('the checklist', () => {
  test('refetches on each return, and tracks each visit once', async () => {
    const { persona, navigation, tracked } = open('amara', {
      home: { security: 'ENABLEMENT_FAILED' },
    });
    await press(/Advanced Security/);
    arrangeHome(persona.home, { security: 'ENABLEMENT_STARTED' });
    act(() => navigation.goBack());

    await screen.findByText('You’re all set up');
    expect(tracked()).toEqual(['corv-resume-onboarding-3', 'corv-resume-onboarding-success']);
  });

  test('shows tasks as open while the hub is not ready', async () => {
    const { tracked } = open('amara', { home: { isActivated: false } });
    await screen.findByText('Create your first profile');
    expect(tracked()).toEqual(['corv-resume-onboarding-1']);
  });

  test('stays on screen while its queries are refetched', async () => {
    const { standIn, queryClient } = open('niamh');
    await screen.findByText('Create your first profile');
    standIn.faults.set('gateway', { delay: 500 });
    queryClient.refetchQueries();
    await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
    expect(queryClient.isFetching()).toBeGreaterThan(0);
    expect(screen.getByText('Create your first profile')).toBeOnTheScreen();
  });

  test('closes for a customer without the Wi-Fi pack', async () => {
    const { place, tracked, navigation } = open('carys', {}, <Text>Broadband</Text>);
    await screen.findByText('Broadband');
    act(() => navigation.navigate(name));
    await waitFor(() => expect(place()).toBe('test.screen'));
    expect(tracked()).toEqual([]);
  });

  test('stays open if the platform fails, and offers a retry', async () => {
    open('niamh', { fault: { status: 500, when: 'corvActivated', times: 1 } });
    await press('Try again');
    await screen.findByText('Create your first profile');
  });

  test('asks for confirmation before it is skipped', async () => {
    const { store, place } = open('niamh');
    const isDismissed = () => store.getState().corvane.userInteractions.dismissedFeatureOnboarding;
    await press('Skip the rest');
    answerAlert('Keep going');
    expect(isDismissed()).toBe(false);

    await press('Skip the rest');
    answerAlert('Skip');
    expect([isDismissed(), place()]).toEqual([true, 'test.screen']);
  });
});

describe('the tiles after an activation on this phone', () => {
  function openTab(as: string, day?: Day) {
    const app = open(
      as,
      day,
      <CmsPageVariant cmsPageKey={ScreenRegistry.BROADBAND_HUB_SCREEN.cmsKey}>
        <FeatureOnboardingTile />
        <HubActivationTile />
        <HomeWifiTiles />
      </CmsPageVariant>,
    );
    act(() => void app.store.dispatch(actions.startActivationTimer()));
    return app;
  }

  test('a press on the success tile replaces it with the progress tile, until the next hub arrives', async () => {
    const { navigation, store } = openTab('niamh');
    const news = await screen.findByTestId('hub-activation-success');
    expect(screen.queryByTestId('feature-onboarding-tile')).toBeNull();

    fireEvent.press(news);
    act(() => navigation.goBack());
    await screen.findByText('3/4 steps done');
    expect(screen.queryByText('Your hub is online', { includeHiddenElements: true })).toBeNull();

    act(() => void store.dispatch(actions.startActivationTimer()));
    expect(await screen.findByText('Your hub is online')).toBeOnTheScreen();
  });

  test('a hub that is not ready is shown as starting up, but not the next one a year later', async () => {
    const { store } = openTab('isla');
    await screen.findByText('Your hub is starting up');
    const hubActivationStartTime = Date.now() - 400 * 86_400_000;
    act(() => void store.dispatch(actions.setActivationState({ hubActivationStartTime })));
    expect(screen.queryByText('Your hub is starting up')).toBeNull();
  });

  test('a failed platform request shows an error, not a hub that is starting up', async () => {
    openTab('amara', { fault: { status: 500, when: 'corvActivated' } });
    await screen.findByText(/We can’t reach your hub/);
    expect(screen.queryByTestId('hub-activating-tile')).toBeNull();
  });
});
