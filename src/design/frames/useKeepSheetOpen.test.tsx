import { act, screen } from '@testing-library/react-native';
import { type Route, RouteStack, type ScreenName, toDestination } from 'design/navigation';
import { slideFromRight } from 'design/navigation/slideFromRight';
import { ScreenNames } from 'helpers/screens';
import { shownAlerts } from 'platform/alert/memory';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { answerAlert } from 'testing/answerAlert';
import { renderInApp } from 'testing/renderInApp';
import { swipe } from 'testing/swipe';
import { ModalWithHeader } from './ModalWithHeader';

type Frame = Partial<ComponentProps<typeof ModalWithHeader>>;

const { HOME_SCREEN, MODAL_NAVIGATOR, WEB_VIEW_MODAL, DYNAMIC_ARTICLE } = ScreenNames;
const { DYNAMIC_PACKAGE_MODAL } = ScreenNames;

const goBack = jest.fn();
const alert = { displayAlert: true, cancel: 'Stay', confirm: 'Leave' };

let frames: { first: Frame; second: Frame };
const createScreen = (name: 'first' | 'second') => () => (
  <ModalWithHeader {...frames[name]}>
    <Text>{name}</Text>
  </ModalWithHeader>
);
const Home = () => <Text>home</Text>;
const Second = createScreen('second');

const asSheet = { presentation: 'modal' } as const;
const pages: Route[] = [
  { name: WEB_VIEW_MODAL, component: createScreen('first') },
  { name: DYNAMIC_ARTICLE, component: Second, options: slideFromRight },
  { name: DYNAMIC_PACKAGE_MODAL, component: Second, options: asSheet },
];
const Flow = () => <RouteStack routes={pages} />;
const routes: Route[] = [
  { name: HOME_SCREEN, component: Home },
  { name: MODAL_NAVIGATOR, component: Flow, options: asSheet },
];

/** Opens a sheet above the home screen, and goes on to its second page. */
async function openSheet(first: Frame, second: Frame, secondPage: ScreenName = DYNAMIC_ARTICLE) {
  frames = { first, second };
  const { navigation } = renderInApp(<RouteStack routes={routes} />);
  for (const name of [MODAL_NAVIGATOR, secondPage]) {
    await act(async () => navigation.navigate(...toDestination(name)));
    await act(() => jest.advanceTimersByTimeAsync(2000));
  }
}

beforeEach(() => {
  jest.useFakeTimers();
  shownAlerts.length = 0;
  goBack.mockClear();
});
afterEach(() => jest.useRealTimers());

test.each<[string, Frame, Frame, string]>([
  ['closes a sheet with all its pages', {}, {}, 'home'],
  ['closes a sheet whose arrow leads to the last web page', {}, { onGoBackHandle: goBack }, 'home'],
  ['does the same as the cross', {}, { overrideClose: (close) => close() }, 'home'],
  ['keeps a page that only its own buttons close', {}, { hideClose: true }, 'second'],
  ['keeps a form that is below another page', { alert }, {}, 'second'],
  [
    'closes a page above one that only asks before the flow closes',
    { alert, onGoBackHandle: goBack },
    {},
    'home',
  ],
])('on an iPhone, a swipe down %s', async (_, first, second, place) => {
  await openSheet(first, second);
  await swipe('down');
  expect(screen.getByText(place)).toBeOnTheScreen();
  expect(shownAlerts).toEqual([]);
  expect(goBack).not.toHaveBeenCalled();
});

test('on an iPhone, a swipe down asks before it closes a sheet with unsaved input', async () => {
  await openSheet({}, { alert });
  await swipe('down');
  answerAlert('Stay');
  expect(screen.getByText('second')).toBeOnTheScreen();

  await swipe('down');
  expect(shownAlerts).toHaveLength(2);
  answerAlert('Leave');
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(screen.getByText('home')).toBeOnTheScreen();
});

test('on an iPhone, a swipe down on a sheet inside another returns to the form below it', async () => {
  await openSheet({ alert }, {}, DYNAMIC_PACKAGE_MODAL);
  await swipe('down');
  expect(screen.getByText('first')).toBeOnTheScreen();
  expect(shownAlerts).toEqual([]);
});
