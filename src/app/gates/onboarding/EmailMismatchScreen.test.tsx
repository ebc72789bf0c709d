import { fireEvent, screen } from '@testing-library/react-native';
import { shownAlerts } from 'platform/alert/memory';
import { renderInApp } from 'testing/renderInApp';
import { EmailMismatchScreen } from './EmailMismatchScreen';

test('stores either choice, and asks for confirmation before signing out', () => {
  const setSeen = jest.fn();
  renderInApp(<EmailMismatchScreen setSeenEmailMismatchScreen={setSeen} />);

  fireEvent.press(screen.getByText('Remain logged in as this user'));
  expect(shownAlerts).toEqual([]);
  fireEvent.press(screen.getByText('Sign in with your Orvo account'));
  expect(shownAlerts).toMatchObject([{ title: 'Sign out' }]);
  expect(setSeen.mock.calls).toEqual([[true], [true]]);
});
