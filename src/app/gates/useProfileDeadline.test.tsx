import { act, screen } from '@testing-library/react-native';
import { useHasElapsed } from 'core/loading/useHasElapsed';
import { LOGO_TIMEOUT } from 'helpers/timeLimits';
import { changeAppState } from 'platform/appState/memory';
import { Text } from 'react-native';
import { renderInApp } from 'testing/renderInApp';
import { createStandIn } from '../../../stand-in/createStandIn';
import { useProfileDeadline } from './useProfileDeadline';

const Profile = () => <Text>{useProfileDeadline().overdue ? 'Too late' : 'Loading'}</Text>;
const Hub = () => <Text>{useHasElapsed(LOGO_TIMEOUT) ? 'Too late' : 'Loading'}</Text>;

test.each([
  ['the profile', Profile],
  ['the rest of a hub', Hub],
])('the time to wait for %s starts again when the customer returns to the app', (_, Waiting) => {
  jest.useFakeTimers();
  const standIn = createStandIn();
  standIn.faults.set('gateway', { delay: 3_600_000 });
  renderInApp(<Waiting />, { standIn });
  const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

  wait(10);
  act(() => changeAppState(false));
  // On return, a phone runs all overdue timers at once, before any response.
  act(() => {
    jest.advanceTimersByTime(600_000);
    changeAppState(true);
  });
  wait(14);
  expect(screen.getByText('Loading')).toBeOnTheScreen();
  wait(1);
  expect(screen.getByText('Too late')).toBeOnTheScreen();
});
