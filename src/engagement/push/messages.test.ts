import { getWayToMessage } from './getWayToMessage';
import { isMessageFor } from './isMessageFor';

test.each([
  ['an old one without a token', undefined, '2022-02-23T00:00:00Z', 'mine', false],
  ['a later one without a token', undefined, '2022-02-23T00:00:01Z', undefined, true],
  ['an empty token is none', '', '2022-02-24T00:00:00Z', 'mine', true],
  ['the held token, however old', 'mine', '2020-01-01T00:00:00Z', 'mine', true],
  ['another token', 'theirs', '2024-01-01T00:00:00Z', 'mine', false],
  ['a token while none is held', 'mine', '2024-01-01T00:00:00Z', undefined, false],
])('whose message: %s', (_, uaUserToken, sent, held, isShown) => {
  expect(isMessageFor(held, { extras: { uaUserToken }, sentDate: new Date(sent) })).toBe(isShown);
});

const account = { name: 'accountManagement.screen' };
const list = {
  name: 'myAccountWebViewModal.modal',
  params: { contentKey: 'myMessages', title: 'My Messages' },
};
const page = (urlPath: string) => ({ ...list, params: { ...list.params, urlPath } });

test.each([
  ['42', [account, list, page('/42')]],
  [undefined, [account, list]],
  ['.', [account, list]],
  ['..', [account, list]],
  ['../bill/pay?all#now', [account, list, page('/..%2Fbill%2Fpay%3Fall%23now')]],
  ['%2e%2e', [account, list, page('/%252e%252e')]],
  ['\\@evil.example', [account, list, page('/%5C%40evil.example')]],
])('the way to the communication %s', (communicationId, routes) => {
  expect(getWayToMessage({ extras: { communicationId } }).routes).toEqual([
    { name: 'tab.navigator' },
    { name: 'accountManagement.navigator', state: { index: routes.length - 1, routes } },
  ]);
});

test('an unknown message leads to the account alone', () => {
  expect(getWayToMessage().routes[1]?.state?.routes).toEqual([account]);
});
