import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { RouteStack, type ScreenName } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { answerAlert } from 'testing/answerAlert';
import { findDevice } from 'testing/findDevice';
import { loseResult } from 'testing/loseResult';
import { renderHomeWifi } from 'testing/renderHomeWifi';
// Compiled here, because compiling these screens on first use would take longer than `findBy…`
// waits.
import '../../navigation/formScreens';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import { downtimeIntroductionRoute, scheduleRoutes } from '../../navigation/downtimeRoutes';

// Unknown results are reported at once.
jest.mock('helpers/timeLimits', () => ({
  ...jest.requireActual('helpers/timeLimits'),
  LONGEST_AFTERMATH: 0,
}));

const { CORV_MODAL_NAVIGATOR: modals, CORV_ONBOARDING_NAVIGATOR: onboarding } = ScreenNames;
const { CORV_PERSONALISE_SCHEDULE_MODAL: nameStep, CORV_SET_SCREEN_TIME_MODAL: timeStep } =
  ScreenNames;

const { CORV_DEVICE_PRIORITISATION_NAVIGATOR: otherFlow, CORV_SELECT_PRIORITY_DURATION: duration } =
  ScreenNames;
const OtherFlow = () => <RouteStack routes={[{ name: duration, component: () => null }]} />;

const routes = [
  downtimeIntroductionRoute,
  ...scheduleRoutes,
  { name: otherFlow, component: OtherFlow },
];
const Flow = () => <RouteStack routes={routes} />;

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const nameField = () => screen.getByLabelText(/Schedule name/);

function pickIcon(name: 'bedtime' | 'homework') {
  const [, bedtime, homework] = screen.getAllByRole('radio');
  fireEvent.press({ bedtime, homework }[name] ?? screen.root);
}

/**
 * Opens the first step for Dylan, who has the schedule "Homework" from 16:00 to 18:00 on school
 * days.
 */
async function openNameStep(flow: ScreenName = modals) {
  const app = renderHomeWifi(null, {
    as: 'gwen',
    routes: [{ name: flow, component: Flow }],
    opens: {
      name: flow,
      params: { screen: downtimeIntroductionRoute.name, params: { groupId: 'profile-dylan' } },
    },
  });
  fireEvent.press(await screen.findByText('Create a schedule'));
  await screen.findByText('Next');
  return { ...app, place: () => app.navigation.getCurrentRoute()?.name };
}

async function goOnToTimes() {
  press('Next');
  await screen.findByText('Which days?');
}

function setHour(row: 'pause' | 'resume', hour: number) {
  fireEvent.press(screen.getByTestId(`${row}-time`));
  const wheel = screen.getByTestId('hour-wheel', { includeHiddenElements: true });
  fireEvent(wheel, 'momentumScrollEnd', { nativeEvent: { contentOffset: { y: hour * 40 } } });
  press('Confirm');
}

test('an icon sets its default name until the customer types one, and a duplicate name is rejected', async () => {
  await openNameStep();
  pickIcon('bedtime');
  expect(nameField()).toHaveDisplayValue('Bedtime');

  fireEvent.changeText(nameField(), 'homework');
  pickIcon('homework');
  expect(nameField()).toHaveDisplayValue('homework');
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
});

test('keeps the choices when saving fails, and saves them on the second attempt', async () => {
  const { standIn, alerts, place } = await openNameStep();
  pickIcon('bedtime');
  fireEvent.changeText(nameField(), ' Lights out ');
  await goOnToTimes();
  press('FRIDAY');
  press('MONDAY');
  expect(screen.getAllByRole('button', { selected: true })).toHaveLength(2);

  standIn.faults.set('gateway', { when: 'createDowntimeSchedule', status: 500 });
  press('Create schedule');
  await waitFor(() => expect(alerts).toMatchObject([{ title: 'Something went wrong' }]));
  standIn.faults.clear();
  fireEvent.press(await screen.findByText('Create schedule'));

  await screen.findByText('Schedule created');
  expect(findDevice(standIn, 'Dylan’s phone', 'gwen').profile?.schedules.at(-1)).toMatchObject({
    name: 'Lights out',
    icon: 'DOWNTIME_AVATAR_4',
    days: ['FRIDAY', 'MONDAY'],
  });
  expect(place()).toBe('test.screen');
});

test('creates one schedule if its response is lost', async () => {
  const { standIn, alerts } = await openNameStep();
  pickIcon('bedtime');
  await goOnToTimes();
  press('MONDAY');
  standIn.faults.set('gateway', { when: 'createDowntimeSchedule', dropAnswer: true });
  press('Create schedule');

  await screen.findByText('Schedule created');
  const { profile } = findDevice(standIn, 'Dylan’s phone', 'gwen');
  expect(profile?.schedules.map(({ name }) => name)).toEqual(['Homework', 'Bedtime']);
  expect(alerts).toEqual([]);
});

test('a day selected after an unknown result changes the schedule that already exists', async () => {
  const { standIn } = await openNameStep();
  pickIcon('bedtime');
  await goOnToTimes();
  press('MONDAY');
  await loseResult(standIn, 'createDowntimeSchedule', () => press('Create schedule'));
  press('FRIDAY');
  press('Create schedule');

  await screen.findByText('Schedule created');
  expect(findDevice(standIn, 'Dylan’s phone', 'gwen').profile?.schedules).toMatchObject([
    { name: 'Homework' },
    { name: 'Bedtime', days: ['MONDAY', 'FRIDAY'] },
  ]);
});

test.each([modals, onboarding])(
  'in %s, going back while a schedule is created closes the flow, which stays covered until then',
  async (flow) => {
    const { standIn, alerts, navigation, queryClient, place } = await openNameStep(flow);
    pickIcon('bedtime');
    await goOnToTimes();
    press('MONDAY');
    standIn.faults.set('gateway', { when: 'createDowntimeSchedule', delay: 1000 });
    press('Create schedule');
    await waitFor(() => expect(queryClient.isMutating()).toBeGreaterThan(0));
    press(back);
    expect(alerts).toMatchObject([{ title: 'Leave this page?' }]);
    answerAlert('Leave');
    expect(place()).toBe('test.screen');

    const params = { groupId: 'profile-dylan' };
    act(() => navigation.navigate(flow, { screen: nameStep, params }));
    await screen.findByLabelText('Back to previous');
    expect(screen.queryByLabelText(/Schedule name/)).toBeNull();
    await screen.findByText('Schedule created');
    expect(nameField()).toBeVisible();
    expect(place()).toBe(nameStep);
  },
);

test('saving a schedule from inside another flow returns to that flow', async () => {
  const { navigation } = renderHomeWifi(null, {
    as: 'gwen',
    routes: [{ name: modals, component: Flow }],
    opens: { name: modals, params: { screen: otherFlow } },
  });
  const params = { groupId: 'profile-dylan' };
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(duration));
  act(() => navigation.navigate(modals, { screen: nameStep, params }));
  await screen.findByText('Next');
  await goOnToTimes();
  press('SUNDAY');
  press('Create schedule');

  await screen.findByText('Schedule created');
  expect(navigation.getCurrentRoute()?.name).toBe(duration);
});

test('does not create a schedule that another phone has created since', async () => {
  const { standIn, alerts } = await openNameStep();
  pickIcon('bedtime');
  await goOnToTimes();
  press('MONDAY');
  const { profile } = findDevice(standIn, 'Dylan’s phone', 'gwen');
  const [homework] = profile?.schedules ?? [];
  if (homework) profile?.schedules.push({ ...homework, reference: 'other', name: 'Bedtime' });
  press('Create schedule');

  await waitFor(() => expect(alerts[0]?.message).toMatch(/name has already been taken/));
  expect(profile?.schedules).toHaveLength(2);
});

describe('an edit of a schedule that another phone has changed since', () => {
  const [start, end] = [16, 18].map((hour) => ({ hour, minute: 0 }));
  const [name, icon, days] = ['Homework', 'DOWNTIME_AVATAR_1', ['MONDAY', 'TUESDAY']];
  // From before the other school days were added.
  const opened = {
    groupId: 'profile-dylan',
    scheduleId: 'dylan-homework',
    opened: { name, icon: { iconReference: icon }, days, timeOfDayPeriod: { start, end } },
    ...{ scheduleName: name, scheduleIcon: icon, daysOfWeek: days },
    ...{ pauseTime: start, resumeTime: end },
  };

  const withoutTuesday = ['MONDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY'];

  /** Lets the homework start at 15:00. Returns the schedules that the other phone can change. */
  async function edit() {
    const { standIn, alerts } = renderHomeWifi(null, {
      as: 'gwen',
      routes: [{ name: modals, component: Flow }],
      opens: { name: modals, params: { screen: nameStep, params: opened } },
    });
    await screen.findByText('Next');
    await goOnToTimes();
    setHour('pause', 15);
    const { schedules = [] } = findDevice(standIn, 'Dylan’s phone', 'gwen').profile ?? {};
    return { standIn, schedules, alerts };
  }

  test.each([
    ['at the first press', false],
    ['after a failed attempt', true],
  ])('starts from the stored days, and keeps that change %s', async (_, hasFailed) => {
    const { standIn, schedules, alerts } = await edit();
    press('FRIDAY');
    Object.assign(schedules[0] ?? {}, { name: 'Study', days: withoutTuesday });
    if (hasFailed) {
      standIn.faults.set('gateway', { when: 'EditDeviceProfileDowntime', status: 500, times: 1 });
      press('Save changes');
      await waitFor(() => expect(alerts).toHaveLength(1));
    }
    press('Save changes');

    await screen.findByText('Schedule updated');
    expect(schedules).toMatchObject([
      {
        name: 'Study',
        days: ['MONDAY', 'WEDNESDAY', 'THURSDAY'],
        timeOfDayPeriod: { start: { hour: 15 }, end },
      },
    ]);
  });

  test('after an unknown result, saves what is edited next, and keeps that change', async () => {
    const { standIn, schedules } = await edit();
    Object.assign(schedules[0] ?? {}, { name: 'Study', days: withoutTuesday });
    const swapDays = () => ['MONDAY', 'SATURDAY'].forEach(press);
    swapDays();
    await loseResult(standIn, 'EditDeviceProfileDowntime', () => press('Save changes'));
    expect(schedules[0]?.days).toContain('SATURDAY');
    swapDays();
    press('Save changes');

    await screen.findByText('Schedule updated');
    expect(schedules).toMatchObject([
      { name: 'Study', days: ['WEDNESDAY', 'THURSDAY', 'FRIDAY', 'MONDAY'] },
    ]);
  });

  test.each([
    ['overlaps with a new schedule', { name: 'Choir' }, /^There's an overlap/],
    ['was deleted', undefined, /^This schedule has been deleted/],
  ])('explains why it cannot be saved if it %s', async (_, other, explanation) => {
    const { schedules, alerts } = await edit();
    const [homework] = schedules;
    if (!other) schedules.length = 0;
    else if (homework) schedules.push({ ...homework, reference: 'other', ...other });
    press('Save changes');

    await waitFor(() => expect(alerts[0]?.message).toMatch(explanation));
    expect(homework?.timeOfDayPeriod).toEqual({ start, end });
  });
});

test('a schedule that already overlaps with another one can still be renamed', async () => {
  const standIn = createStandIn();
  const { schedules = [] } = findDevice(standIn, 'Dylan’s phone', 'gwen').profile ?? {};
  const [homework] = schedules;
  if (homework) schedules.push({ ...homework, reference: 'choir', name: 'Choir' });
  const params = { groupId: 'profile-dylan', scheduleId: 'choir' };
  renderHomeWifi(null, {
    as: 'gwen',
    standIn,
    routes: [{ name: modals, component: Flow }],
    opens: { name: modals, params: { screen: nameStep, params } },
  });
  await screen.findByText('Next');
  fireEvent.changeText(nameField(), 'Singing');
  await goOnToTimes();
  press('Save changes');

  await screen.findByText('Schedule updated');
  expect(schedules).toMatchObject([{ name: 'Homework' }, { name: 'Singing' }]);
});

test('explains an overlap once, and keeps listing the schedules while both times are equal', async () => {
  await openNameStep();
  pickIcon('homework');
  await goOnToTimes();
  const messageUnder = (row: string) =>
    within(screen.getByTestId(`${row}-row`)).queryByText(/Adjust the times/);

  press('MONDAY');
  setHour('pause', 16);
  expect(messageUnder('pause')).toBeNull();
  expect(messageUnder('resume')).toHaveTextContent(/^There's an overlap/);
  setHour('resume', 19);
  expect(messageUnder('pause')).toHaveTextContent(/^There's an overlap/);

  setHour('resume', 16);
  expect(messageUnder('resume')).toHaveTextContent(/cannot be the same/);
  expect(screen.getByTestId('overlapping-schedules')).toHaveTextContent(/Homework/);
  expect(screen.getByRole('button', { name: 'Create schedule' })).toBeDisabled();
});

const [back, cross] = ['Back to previous', 'Close content'];
const [unsaved, setUp] = ['Leave without saving?', 'Leave the set-up?'];

test.each([
  [modals, nameStep, back, unsaved, downtimeIntroductionRoute.name],
  [modals, nameStep, cross, unsaved, 'test.screen'],
  [modals, timeStep, back, unsaved, 'test.screen'],
  [onboarding, nameStep, back, undefined, downtimeIntroductionRoute.name],
  [onboarding, nameStep, cross, setUp, 'test.screen'],
  [onboarding, timeStep, back, undefined, nameStep],
  [onboarding, timeStep, cross, setUp, 'test.screen'],
])(
  'in %s, after a change on %s, "%s" asks %s and leads to %s',
  async (flow, step, way, question, goal) => {
    const { alerts, place } = await openNameStep(flow);
    pickIcon('bedtime');
    if (step === timeStep) {
      await goOnToTimes();
      press('MONDAY');
    }

    press(way);
    expect(alerts[0]?.title).toBe(question);
    if (question) answerAlert('Leave');
    expect(place()).toBe(goal);
  },
);
