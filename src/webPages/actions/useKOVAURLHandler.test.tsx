import { TaskListId } from 'core/store/uiSlice';
import { ScreenNames } from 'helpers/screens';
import { shownAlerts } from 'platform/alert/memory';
import { useEffect } from 'react';
import { renderSmallApp } from 'testing/renderSmallApp';
import type { URLAction } from './urlAction';
import { useKOVAURLHandler } from './useKOVAURLHandler';

const { HOME_SCREEN, TV_SCREEN, WEB_VIEW_MODAL, WEB_VIEW_SCREEN } = ScreenNames;
const { DYNAMIC_ARTICLE, DYNAMIC_WEBVIEW } = ScreenNames;
const site = 'https://www.orvo.example';

const inApp = (url: string, more?: Partial<URLAction>) => ({
  id: 'tile',
  type: 'url_internal',
  url,
  ...more,
});

async function press(...actions: URLAction[]) {
  const places = await renderSmallApp(useKOVAURLHandler);
  for (const action of actions) await places.run((handle) => handle(action));
  return places;
}

test.each<[string, URLAction, string[], object?]>([
  [
    'a page of the site',
    inApp('/help', { heading: 'Help' }),
    [HOME_SCREEN, WEB_VIEW_MODAL],
    { title: 'Help', url: '/help', testID: '' },
  ],
  [
    'an agreement, whatever its type',
    inApp('/sign', { id: 'CREDIT_AGREEMENT', type: 'url_external', isCustomerActionWebView: true }),
    [HOME_SCREEN, ScreenNames.CUSTOMER_ACTIONS_WEB_VIEW_MODAL],
    { title: '', url: `${site}/sign`, testID: '' },
  ],
  ['a link to the app', inApp(`${site}/app/tab/tv`), [TV_SCREEN]],
  [
    'a link with the key of a screen',
    inApp('vedezozaz://MODAL_NAVIGATOR/DYNAMIC_WEBVIEW?title=Bill'),
    [HOME_SCREEN, DYNAMIC_WEBVIEW],
    { title: 'Bill' },
  ],
  [
    'the same link with the site’s address',
    inApp(`${site}/app/link+push/WEB_VIEW_MODAL?url=x`),
    [HOME_SCREEN, WEB_VIEW_MODAL],
    { url: 'x' },
  ],
  [
    'the TV catalogue',
    inApp('vedezozaz://TV_NAVIGATOR/WEB_VIEW_SCREEN?url=/myorvo/tv/packs'),
    [TV_SCREEN, WEB_VIEW_SCREEN],
    {
      url: '/myorvo/tv/packs?c=my-orvo-tv',
      title: 'TV',
      testID: 'tile',
      enableGsmSessionId: true,
      enableOrvoAssistant: false,
      showLoadingAnimation: true,
    },
  ],
  [
    'setting up the hub',
    inApp('corvOnboarding.navigator', { type: 'redirect' }),
    [HOME_SCREEN, ScreenNames.CORV_ONBOARDING_NAVIGATOR],
  ],
  ['a redirect', inApp('tv.navigator', { type: 'redirect' }), [TV_SCREEN]],
  ['an article, which the caller has to open', inApp('/help', { type: 'article' }), [HOME_SCREEN]],
  ['a screen without its navigator', inApp('vedezozaz://DYNAMIC_WEBVIEW'), [HOME_SCREEN]],
  ['a route name instead of a key', inApp('vedezozaz+push://webViewModal.modal'), [HOME_SCREEN]],
  ['the name of a built-in property', inApp('vedezozaz+constructor://toString'), [HOME_SCREEN]],
])('opens the right screen for %s', async (...[, action, stack, params]) => {
  const { getOpenScreens, getParams } = await press(action);
  expect(getOpenScreens()).toEqual(stack);
  expect(getParams()).toEqual(params);
});

test.each([
  [['WEB_VIEW_MODAL'], [HOME_SCREEN, WEB_VIEW_MODAL]],
  [['DYNAMIC_ARTICLE'], [HOME_SCREEN, DYNAMIC_ARTICLE]],
  [
    ['DYNAMIC_ARTICLE', 'WEB_VIEW_MODAL'],
    [HOME_SCREEN, DYNAMIC_ARTICLE, WEB_VIEW_MODAL],
  ],
  [['HOME_SCREEN'], [HOME_SCREEN]],
  [['DYNAMIC_ARTICLE', 'HOME_SCREEN'], [HOME_SCREEN]],
])('the hub stays open if links replace it with %j', async (keys, openScreens) => {
  const links = keys.map((key) => inApp(`vedezozaz+replace://${key}?previousRoute=HOME_SCREEN`));
  expect((await press(...links)).getOpenScreens()).toEqual(openScreens);
});

const onMount = jest.fn();
function useNewScreen() {
  useEffect(onMount, []);
  return useKOVAURLHandler();
}

test('a link cannot replace the hub with a copy', async () => {
  const { run } = await renderSmallApp(useNewScreen);
  await run((handle) => handle(inApp('vedezozaz+replace://HOME_SCREEN?previousRoute=HOME_SCREEN')));
  expect(onMount).toHaveBeenCalledTimes(1);
});

test('asks with the editor’s texts before opening the browser', async () => {
  const exitDialog = { title: 'Off to the shop?', cancel_button: 'Stay', ok_button_text: null };
  await press(inApp('https://shop.example', { type: 'url_external', exitDialog }));
  expect(shownAlerts).toMatchObject([
    { title: 'Off to the shop?', buttons: [{ text: 'Stay' }, { text: 'Continue' }] },
  ]);
});

test.each([
  ['vedezozaz+close://', [HOME_SCREEN]],
  ['vedezozaz://TV_NAVIGATOR/WEB_VIEW_SCREEN', [TV_SCREEN, WEB_VIEW_SCREEN]],
  ['vedezozaz://TAB_NAVIGATOR/TV_NAVIGATOR', [TV_SCREEN]],
  ['vedezozaz+replace://DYNAMIC_ARTICLE', [HOME_SCREEN, DYNAMIC_WEBVIEW]],
  ['vedezozaz+push://TAB_NAVIGATOR', [HOME_SCREEN]],
  ['vedezozaz+replace://DYNAMIC_ARTICLE?previousRoute=HOME_SCREEN', [HOME_SCREEN, DYNAMIC_ARTICLE]],
])('from a modal, %s leads to %j', async (url, openScreens) => {
  const modal = inApp('vedezozaz://MODAL_NAVIGATOR/DYNAMIC_WEBVIEW');
  expect((await press(modal, inApp(url))).getOpenScreens()).toEqual(openScreens);
});

test('a link that opens nothing is logged, but still completes a task and dismisses tiles', async () => {
  const list = TaskListId.TRIPLE_PLAY_ONBOARDING;
  const { store, calls } = await press(
    inApp('vedezozaz://NOWHERE/SCREEN?key=remote&dismissLocations=%,tallis-onboarding-task-list'),
    inApp('vedezozaz://NOWHERE?key=other&dismissLocations=task-list-entrypoint'),
    inApp('vedezozaz+dance://NOWHERE?key=other&dismissLocations=customer-guidance'),
    inApp(`vedezozaz://?key=${list}&dismissLocations=Customer-Guidance%252Ctask-list-entrypoint`),
  );

  expect(store.getState().ui.dismissedItems).toEqual({
    'customer.guidance.carousel': [list],
    'tasklist.entrypoint': [list],
  });
  expect(store.getState().ui.taskLists).toMatchObject([
    { status: 'completed', tasks: [{ id: 'remote' }] },
  ]);
  expect(calls.log.mock.calls.flat()).toEqual([
    'The link vedezozaz://NOWHERE/SCREEN opens nothing',
    'The link vedezozaz://NOWHERE opens nothing',
    'The link vedezozaz+dance://NOWHERE opens nothing',
  ]);
  expect(calls.target.mock.calls).toEqual([
    ['dev.orvo.ux.target.My_Orvo.customer_guidance.dismissal', { [list]: 'true' }],
    ['dev.orvo.ux.target.taskList.dismissal', { [list]: 'true' }],
  ]);
});
