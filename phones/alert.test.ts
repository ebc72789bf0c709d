import { boot } from './device/launchApp';
import { createPhone } from './device/phone';

test('an offer to sign in that comes in the background appears when the customer returns', () => {
  const phone = createPhone();
  const { emit, end } = boot(phone);
  const { endSession }: typeof import('core/session/endedSession') =
    require('core/session/endedSession');

  emit('appStateDidChange', { app_state: 'background' });
  endSession({ isCurrent: () => true, signInAgain() {} });
  expect(phone.alerts).toEqual([]);

  emit('appStateDidChange', { app_state: 'active' });
  expect(phone.alerts).toMatchObject([{ buttons: [{ text: 'Not now' }, { text: 'Sign in' }] }]);
  end();
});
