import { parseNavigationUrl } from 'config/urls';
import { followLink } from './followLink';

function follow(url: string, parentRoutes?: string[]) {
  const done: unknown[] = [];
  const navigator = (by: string) => ({
    dispatch: (action: object) => void done.push({ by, ...action }),
    getState: () => ({ routes: (parentRoutes ?? []).map((name) => ({ name })) }),
  });
  const link = parseNavigationUrl(`vedezozaz${url}`);
  const parent = parentRoutes && navigator('parent');
  const onFailure = () => void done.push('failure');
  if (link) followLink({ ...navigator('screen'), getParent: () => parent }, link, onFailure);
  return done;
}

const web = { screen: 'webViewModal.modal', params: { id: '7' } };
const parents = ['launch.screen', 'First.Navigator', 'second.navigator'];

test.each([
  [
    '://MODAL_NAVIGATOR/WEB_VIEW_MODAL?id=7',
    parents,
    { type: 'NAVIGATE', payload: { name: 'modal.navigator', params: web } },
  ],
  [
    '://WEB_VIEW_MODAL?id=7',
    parents,
    { type: 'NAVIGATE', payload: { name: 'First.Navigator', params: web } },
  ],
  ['://WEB_VIEW_MODAL?id=7', undefined, { type: 'NAVIGATE', payload: { name: web.screen } }],
  [
    '+push://WEB_VIEW_MODAL?id=7',
    parents,
    { type: 'PUSH', payload: { name: web.screen, params: web.params } },
  ],
  [
    '+replace://MODAL_NAVIGATOR/WEB_VIEW_MODAL?id=7',
    parents,
    { type: 'REPLACE', payload: { params: web } },
  ],
  ['+close://', parents, { by: 'parent', type: 'GO_BACK' }],
  ['+close://', undefined, { by: 'screen', type: 'POP' }],
  ['+goback://', parents, { by: 'screen', type: 'GO_BACK' }],
])('follows %s with the parent routes %j', (url, parentRoutes, action) => {
  expect(follow(url, parentRoutes)).toMatchObject([action]);
});

test.each([
  '://',
  '+push://',
  '+push://constructor',
  '://MODAL_NAVIGATOR/NO_SUCH_SCREEN',
  '+replace://NO_SUCH_NAVIGATOR/WEB_VIEW_MODAL',
  '+jump://MODAL_NAVIGATOR/WEB_VIEW_MODAL',
])('reports that the link %s opens nothing', (url) => {
  expect(follow(url, parents)).toEqual(['failure']);
});
