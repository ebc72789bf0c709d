import { AxiosError } from 'axios';
import { shownAlerts } from 'platform/alert/memory';
import { SignInError } from 'platform/signIn/SignInError';
import { alertRelevantOAuth2LoginError } from './loginErrors';

const vpn = "If you're using a VPN, disconnect from it and try again.";
const network = "Check you're connected to the internet and try again.";
const browser = 'Enable or install the Google Chrome browser and try again.';
const clock = 'Check the date and time settings on your device are correct and try again.';
const generic = 'Please try again.';

test.each([
  ['closing the page', new SignInError('cancelled'), undefined],
  ['leaving the page', new SignInError('left'), undefined],
  ['an unreachable provider', new SignInError('offline'), network],
  ['a blocked provider', new SignInError('blocked'), vpn],
  ['a missing browser', new SignInError('noBrowser'), browser],
  ['a wrong clock', new SignInError('wrongClock'), clock],
  ['a refusal', new SignInError('refused'), generic],
  ['unreachable app services', new AxiosError('Network Error', 'ERR_NETWORK'), network],
  ['slow app services', new AxiosError('timeout of 9ms exceeded', 'ECONNABORTED'), network],
  ['a known code with an unknown message', new AxiosError('Odd', 'ERR_NETWORK'), generic],
  ['an error without a code', new Error('Network Error'), generic],
])('shows the likely cause of %s', (_, failure, message) => {
  shownAlerts.length = 0;
  alertRelevantOAuth2LoginError(failure);
  expect(shownAlerts.map((shown) => shown.message)).toEqual(message ? [message] : []);
});
