import { render, screen } from '@testing-library/react-native';
import { Schedule } from '../../../network/model';
import { ProfileDetailSubtitle } from './ProfileDetailSubtitle';

const bedtime = new Schedule({
  name: 'Bedtime',
  timeOfDayPeriod: { start: { hour: 20, minute: 0 }, end: { hour: 7, minute: 5 } },
});

test.each([
  [
    'downtime takes precedence over a pause',
    { activeSchedule: bedtime, groupPaused: true },
    'Bedtime until 07:05',
  ],
  ['a pause takes precedence over the device count', { groupPaused: true }, 'All devices paused'],
  ['offline devices are not counted as connected', {}, '0 devices connected'],
])('%s', (_, facts, text) => {
  render(
    <ProfileDetailSubtitle groupHasDevices devicesConnected={0} groupPaused={false} {...facts} />,
  );
  expect(screen.getByText(text)).toBeVisible();
});
