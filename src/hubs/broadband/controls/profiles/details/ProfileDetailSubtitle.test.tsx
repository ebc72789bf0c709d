import { render, screen } from '@testing-library/react-native';
import { Schedule } from '../../../network/model';
import { ProfileDetailSubtitle } from './ProfileDetailSubtitle';

const bedtime = new Schedule({
  name: 'Bedtime',
  timeOfDayPeriod: { start: { hour: 20, minute: 0 }, end: { hour: 7, minute: 5 } },
});

test.each([
  [
    'downtime outranks a pause',
    { activeSchedule: bedtime, groupPaused: true },
    'Bedtime until 07:05',
  ],
  ['a pause outranks the count', { groupPaused: true }, 'All devices paused'],
  ['devices that are all offline are still counted', {}, '0 devices connected'],
])('%s', (_, facts, text) => {
  render(
    <ProfileDetailSubtitle groupHasDevices devicesConnected={0} groupPaused={false} {...facts} />,
  );
  expect(screen.getByText(text)).toBeVisible();
});
