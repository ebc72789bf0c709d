import { fireEvent, screen } from '@testing-library/react-native';
import { allowSite } from 'testing/playWebPage';
import { renderInApp } from 'testing/renderInApp';
import { createStandIn } from '../../../../stand-in/createStandIn';
import { ProtectScreen } from './ProtectScreen';

test('can retry a content page that failed to load, and reports the visit with its URL', async () => {
  allowSite();
  const standIn = createStandIn();
  standIn.faults.set('content', { when: 'zuviz3.protect', status: 500, times: 1 });
  const trackHub = jest.fn();
  renderInApp(<ProtectScreen />, { standIn, spies: { trackHub } });

  const retry = await screen.findByRole('button', { name: 'Try again' });
  fireEvent.press(retry);

  await screen.findByTestId('protect-screen-embedded-web-view');
  expect(trackHub.mock.calls.filter(([hub]) => hub === 'protect')).toEqual([
    ['protect', 'main', { url: 'https://www.orvo.example/protect' }],
  ]);
});
