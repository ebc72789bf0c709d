import { transformResponse } from './readAppActions';

const exit_dialog = { title: 'Leave the app?' };
const hubSetUp = 'https://www.orvo.example/app/broadband/setup/hub';

test.each<[string, object[] | null, object]>([
  ['reads a page', [{ url_internal: { url: '/bill' } }], { type: 'url_internal', url: '/bill' }],
  [
    'ignores other fields',
    [{ _metadata: {}, url_external: { url: '/shop', exit_dialog } }],
    { type: 'url_external', url: '/shop', exitDialog: exit_dialog },
  ],
  [
    'uses the first valid kind',
    [{ article: { url: '/article' }, url_internal: { url: '/bill' } }],
    { type: 'article' },
  ],
  [
    'opens the hub’s set-up in the app',
    [{ url_internal: { url: '/bill' }, url_external: { url: hubSetUp } }],
    { type: 'redirect', url: 'corvOnboarding.navigator' },
  ],
  ['rejects an unknown kind', [{ dance: {} }], { type: 'NO_VALID_ACTION_FOUND' }],
  ['rejects a missing list', null, { type: 'NO_VALID_ACTION_FOUND' }],
])('%s', (_, open, action) => {
  const body = JSON.stringify({
    data: [{ attributes: { orvo_id: 'a', title: 'A', action: { open } } }],
  });
  expect(transformResponse(body)).toEqual([{ id: 'a', title: 'A', ...action }]);
});
