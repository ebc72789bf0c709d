import { createSessions } from './sessions';

test('a refresh token works once; using it again ends the session', () => {
  const sessions = createSessions();
  const first = sessions.issue('amara');
  const second = sessions.renew(first.refreshToken);
  expect(sessions.find(second?.accessToken ?? '')).toEqual({
    personaId: 'amara',
    isExpired: false,
  });

  expect(sessions.renew(first.refreshToken)).toBeUndefined();
  expect(sessions.find(second?.accessToken ?? '')).toBeUndefined();
});

test('ending one session leaves the others', () => {
  const sessions = createSessions();
  const [phone, browser] = [sessions.issue('amara'), sessions.issue('amara')];
  sessions.end(phone.refreshToken);
  expect(sessions.find(phone.accessToken)).toBeUndefined();
  expect(sessions.find(browser.accessToken)).toBeDefined();
});
