import { getMessageRoutes } from './getMessageRoutes';
import { isMessageFor } from './isMessageFor';

test.each([
  ['hides an old message without a token', undefined, '2022-02-23T00:00:00Z', 'mine', false],
  ['shows a later message without a token', undefined, '2022-02-23T00:00:01Z', undefined, true],
  ['treats an empty token as none', '', '2022-02-24T00:00:00Z', 'mine', true],
  [
    'shows a message with the customer’s token, however old',
    'mine',
    '2020-01-01T00:00:00Z',
    'mine',
    true,
  ],
  ['hides a message with another token', 'theirs', '2024-01-01T00:00:00Z', 'mine', false],
  [
    'hides a message with a token if the customer has none',
    'mine',
    '2024-01-01T00:00:00Z',
    undefined,
    false,
  ],
])('%s', (_, uaUserToken, sent, held, isShown) => {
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
])('opens the right screens for the message id %s', (communicationId, routes) => {
  expect(getMessageRoutes({ extras: { communicationId } }).routes).toEqual([
    { name: 'tab.navigator' },
    { name: 'accountManagement.navigator', state: { index: routes.length - 1, routes } },
  ]);
});

test('opens only the account for an unknown message', () => {
  expect(getMessageRoutes().routes[1]).toHaveProperty('state.routes', [account]);
});
