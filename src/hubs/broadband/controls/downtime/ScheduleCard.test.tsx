import { screen } from '@testing-library/react-native';
import { renderInApp } from 'testing/renderInApp';
import { ScheduleCard } from './ScheduleCard';

test('announces that a schedule is running, and shows its days in the given order', async () => {
  renderInApp(
    <ScheduleCard name="Bedtime" time="20:00 - 08:00" days={['FRIDAY', 'MONDAY']} active />,
  );

  const label = 'Active Schedule for Bedtime from 20:00 to 08:00 on FRIDAY,MONDAY';
  expect(await screen.findByLabelText(label)).toHaveTextContent(/FrMo$/);
});
