import {
  FIRST_RETRY_DELAY,
  HUNG_AFTER,
  LOADING_TIMEOUT,
  LOGO_TIMEOUT,
  LONGEST_AFTERMATH,
  LONGEST_CHECK,
  LONGEST_RESTART,
  LONGEST_RETRY_DELAY,
  MINIMUM_ALLOWED_TIMEOUT,
  SETTINGS_TIMEOUT,
  SPLASH_TIMEOUT,
} from './timeLimits';

test('the customer looks at the splash for at most half a minute', () => {
  expect(SETTINGS_TIMEOUT + SPLASH_TIMEOUT + LOGO_TIMEOUT).toBeLessThanOrEqual(30_000);
});

test.each([
  ['a hub appears before its profile times out', LOADING_TIMEOUT, LOGO_TIMEOUT],
  ['"Try again" can abort a query before it times out', HUNG_AFTER, MINIMUM_ALLOWED_TIMEOUT],
  ['the pauses between retries grow', FIRST_RETRY_DELAY, LONGEST_RETRY_DELAY],
  ['there is time for several checks of a change', 2 * LONGEST_CHECK, LONGEST_AFTERMATH],
  ['the app waits for a restarting hub', LONGEST_AFTERMATH, LONGEST_RESTART],
])('%s', (_, shorter, longer) => {
  expect(shorter).toBeLessThan(longer);
});
