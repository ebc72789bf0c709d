import { fireEvent, screen } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
// Imported here, because compiling the screens when the first one opens would exceed the timeout.
import './activationScreens';
import './formScreens';
import { answerAlert } from 'testing/answerAlert';
import { findDevice } from 'testing/findDevice';
import { refetchAll } from 'testing/refetchAll';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { CorvModalNavigator } from './CorvModalNavigator';
import { CorvOnboardingNavigator } from './CorvOnboardingNavigator';

const name = ScreenNames.CORV_ONBOARDING_NAVIGATOR;
const outside = 'test.screen';
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

function open(params?: object) {
  const trackScreen = jest.fn();
  const app = renderHomeWifi(null, {
    routes: [{ name, component: CorvOnboardingNavigator }],
    opens: { name, params },
    spies: { trackScreen },
  });
  return { ...app, trackScreen, place: () => app.navigation.getCurrentRoute()?.name };
}

async function nameProfile(journeyKey?: string) {
  const app = open({ screen: ScreenNames.CORV_INTRODUCING_PROFILES_MODAL, params: { journeyKey } });
  await press('Get started');
  fireEvent.changeText(await screen.findByLabelText('Profile name'), 'Sam');
  return app;
}

test('starts with the installation if no screen is given', async () => {
  const { place } = open();
  await screen.findByLabelText('Back to previous');
  expect(place()).toBe(ScreenNames.CORV_HUB_ONBOARDING_LANDING_MODAL);
});

test.each([
  [undefined, 'Finish'],
  ['Resume', 'Done'],
])(
  'in the journey %s, creating a profile and a schedule ends on the summary',
  async (journey, wayOut) => {
    const { standIn, place, trackScreen } = await nameProfile(journey);
    await press('Next');
    fireEvent.press(await screen.findByRole('checkbox', { name: 'Bedroom TV' }));
    await press('Create profile');

    await press('Set up downtime');
    fireEvent.changeText(await screen.findByLabelText('Schedule name'), 'Quiet time');
    await press('Next');
    await press('MONDAY');
    await press('Create schedule');

    await screen.findByText('Downtime is set for Sam');
    expect(place()).toBe(ScreenNames.CORV_ONBOARDING_SCHEDULE_SUMMARY);
    expect(findDevice(standIn, 'Bedroom TV').profile?.schedules).toMatchObject([
      { name: 'Quiet time' },
    ]);
    expect(trackScreen).toHaveBeenCalledWith('hub-onboarding-profile-creation');
    await press(wayOut);
    expect(place()).toBe(outside);
  },
  30_000,
);

test('a new profile gets its schedule even if the hub does not list the profile yet', async () => {
  const { standIn, queryClient } = await nameProfile();
  await press('Next');
  fireEvent.press(await screen.findByRole('checkbox', { name: 'Bedroom TV' }));
  await press('Create profile');
  await screen.findByText('Set up downtime');
  const profiles = standIn.personas.find('amara')?.home?.profiles ?? [];
  const late = profiles.splice(-1);
  await refetchAll(queryClient);
  await press('Set up downtime');
  profiles.push(...late);

  await press('Next');
  await press('MONDAY');
  await press('Create schedule');
  await screen.findByText('Downtime is set for Sam');
}, 30_000);

test.each([
  [undefined, 'Go to Broadband', 1],
  ['Resume', 'Back to my checklist', 0],
])(
  'the journey %s ends after a profile without devices is created',
  async (journey, wayOut, headings) => {
    const { place } = await nameProfile(journey);
    await press('Next');
    await press('Add devices later');

    await screen.findByText('No devices assigned');
    expect(screen.queryAllByText('That’s your WiFi set up')).toHaveLength(headings);
    await press(wayOut);
    expect(place()).toBe(outside);
  },
);

test('the back arrow goes back immediately, and the close button asks for confirmation', async () => {
  const { alerts, place } = await nameProfile();
  fireEvent.press(screen.getByLabelText('Back to previous'));
  expect(alerts).toEqual([]);

  await press('Get started');
  await screen.findByLabelText('Profile name');
  fireEvent.press(screen.getByTestId('close-modal-button'));
  answerAlert('Finish later');
  expect(place()).toBe(outside);
});

const created = ScreenNames.CORV_PROFILE_UPDATED;
const createdPage = 'zuviz3.corvProfileUpdatedSuccessScreen';
const summary = ScreenNames.CORV_ONBOARDING_SCHEDULE_SUMMARY;

test.each<[string, string, object?, string?]>([
  ['skip', ScreenNames.CORV_HUB_ACTIVATED_MODAL],
  [`${createdPage}.onboarding.skip`, created, { isSelectedDevices: true }],
  [`${createdPage}.onboarding.nodevices`, created],
  [`${createdPage}.resume.nodevices.gotoBroadbandHome`, created, { journeyKey: 'Resume' }],
  ['continue', created, {}, ScreenNames.CORV_MODAL_NAVIGATOR],
  [`${summary}.pod`, summary],
  [`${summary}.resumePod.cta`, summary, { journeyKey: 'Resume' }],
])(
  'without %s, %s has a cross, because its own button is missing',
  async (key, first, params = {}, flow = name) => {
    const { standIn, queryClient } = renderHomeWifi(null, {
      routes: [
        { name, component: CorvOnboardingNavigator },
        { name: ScreenNames.CORV_MODAL_NAVIGATOR, component: CorvModalNavigator },
      ],
      opens: { name: flow, params: { screen: first, params } },
    });
    await screen.findByTestId(/\.modal$/);
    expect(screen.queryByTestId('close-modal-button')).toBeNull();

    standIn.content.withdraw(key);
    await refetchAll(queryClient);
    expect(await screen.findByTestId('close-modal-button')).toBeOnTheScreen();
  },
);
