import { act } from '@testing-library/react-native';
import { RouteStack, toDestination } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { DeviceEventEmitter } from 'react-native';
import { renderInApp } from 'testing/renderInApp';
import { swipe } from 'testing/swipe';
import { useUninterruptedPage } from './useUninterruptedPage';

const { HOME_SCREEN, WEB_VIEW_MODAL } = ScreenNames;

const Home = () => null;
function Page() {
  useUninterruptedPage(true);
  return null;
}
const routes = [
  { name: HOME_SCREEN, component: Home },
  { name: WEB_VIEW_MODAL, component: Page, options: { presentation: 'modal' } as const },
];

test.each([
  ['closes a page that was only read', false, HOME_SCREEN],
  ['keeps a page in which the customer may have typed', true, WEB_VIEW_MODAL],
])('on an iPhone, a swipe down %s', async (_, hasTyped, place) => {
  jest.useFakeTimers();
  const { navigation } = renderInApp(<RouteStack routes={routes} />);
  await act(async () => navigation.navigate(...toDestination(WEB_VIEW_MODAL)));
  await act(() => jest.advanceTimersByTimeAsync(2000));

  if (hasTyped) act(() => void DeviceEventEmitter.emit('keyboardDidShow', {}));
  await swipe('down');
  expect(navigation.getCurrentRoute()?.name).toBe(place);
});
