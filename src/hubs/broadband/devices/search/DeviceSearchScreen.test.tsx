import { fireEvent, screen } from '@testing-library/react-native';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { takeAnnouncements } from 'testing/takeAnnouncements';
import { DeviceSearchScreen } from './DeviceSearchScreen';

test('screen readers announce only once that a search finds nothing', async () => {
  renderHomeWifi(<DeviceSearchScreen />, { as: 'amara' });
  const field = await screen.findByTestId('search-input');
  takeAnnouncements();
  for (const text of ['p', 'pi', 'pia', 'pian', 'piano']) fireEvent.changeText(field, text);
  await screen.findByText('Nothing found for “piano”');
  expect(takeAnnouncements()).toHaveLength(1);
});
