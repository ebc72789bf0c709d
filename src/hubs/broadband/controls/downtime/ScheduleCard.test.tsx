import { screen } from '@testing-library/react-native';
import { renderInApp } from 'testing/renderInApp';
import { ScheduleCard } from './ScheduleCard';

test('a running schedule says so aloud, and shows its days in the order given', async () => {
  renderInApp(
    <ScheduleCard name="Bedtime" time="20:00 - 08:00" days={['FRIDAY', 'MONDAY']} active />,
  );

  const label = 'Active Schedule for Bedtime from 20:00 to 08:00 on FRIDAY,MONDAY';
  expect(await screen.findByLabelText(label)).toHaveTextContent(/FrMo$/);
});
