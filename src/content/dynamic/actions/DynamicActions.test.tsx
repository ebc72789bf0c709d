import { fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { OAuth2Context, useOAuth2 } from 'core/session/useOAuth2';
import { shownAlerts } from 'platform/alert/memory';
import { openedInBrowser } from 'platform/systemBrowser/memory';
import { renderInApp } from 'testing/renderInApp';
import { soldOutReward } from '../../../../stand-in/resolvers/rewardClaims';
import { getActionsFromArticle } from './buildActions';
import { DynamicActions } from './DynamicActions';
import type { DynamicAction } from './dynamicAction';
import { getActionForTaggedTask, getValueForTaggedTask } from './taggedTasks';

const site = 'https://www.orvo.example';
const url = `${site}/offer`;

function actionOf(name: string, data: DynamicAction['data'] = {}): DynamicAction {
  const taggedTask = `orvo.ux.user.${name}.entry.paragraph`;
  return {
    taggedTask,
    action: getActionForTaggedTask(taggedTask),
    actionValue: getValueForTaggedTask(taggedTask),
    data: { buttonText: 'Go', ...data },
  };
}

function press(action: DynamicAction, as?: string) {
  const app = renderInApp(<DynamicActions actions={[action]} modal />, { as });
  fireEvent.press(screen.getByRole('button'));
  return app;
}

beforeEach(() => {
  shownAlerts.length = 0;
  openedInBrowser.length = 0;
});

test('an action without a type or text renders nothing, but can still count as the primary one', () => {
  const trackPress = jest.fn();
  const actions = [
    actionOf('account.unknown'),
    actionOf('journey.action.go_to', { buttonText: '' }),
    actionOf('vip.reward.action.terms_and_conditions', { buttonText: undefined }),
  ];
  renderInApp(<DynamicActions actions={actions} />, { spies: { trackPress } });

  expect(screen.getByRole('button')).toHaveTextContent('Action');
  expect(screen.getByTestId('secondary-button')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button'));
  expect(trackPress.mock.calls[0].slice(0, 2)).toEqual([
    'customer-actions',
    actions[2]?.taggedTask,
  ]);
});

test.each<[DynamicAction, string, object]>([
  [actionOf('journey.action.find_out_more', { url }), 'dynamicWebView.screen', { actionURL: url }],
  [actionOf('customer_hub.tv'), 'dynamicWebView.screen', { actionURL: `${site}/hub/tv` }],
  [
    { ...actionOf('customer_hub.tv', { url }), openInModal: true },
    'webViewModal.modal',
    { url, title: 'Change my package' },
  ],
  [
    actionOf('campaign.action.find_out_more', { url }),
    'dynamicWebViewRestricted.screen',
    { actionURL: url, title: 'Go' },
  ],
  [
    actionOf('mobile.prospect.browse_plans', { url }),
    'webViewModal.modal',
    { url: `${site}/shop/mobile/deals`, title: 'Orvo Mobile' },
  ],
  [
    { ...actionOf('mobile.prospect.browse_plans', { url }), actionValue: undefined },
    'webViewModal.modal',
    { url },
  ],
  [
    actionOf('vip.reward.action.terms_and_conditions'),
    'dynamicTextView.screen',
    { title: '', text: 'unable to locate text', modal: true },
  ],
  [actionOf('tv.prospect.get_orvo_tv'), 'dynamicWebView.screen', { actionURL: `${site}/lumira` }],
  [actionOf('hubs'), 'home.screen', {}],
])('action %# opens its screen', (action, name, params) => {
  expect(press(action).unhandledActions).toMatchObject([{ name, params }]);
});

test.each([
  'journey.action.find_out_more',
  'campaign.action.find_out_more',
  'journey.action.go_to',
])('%s does nothing without a URL', (name) => {
  expect(press(actionOf(name)).unhandledActions).toEqual([]);
  expect(shownAlerts).toEqual([]);
});

const exitDialog = { title: 'Off to the shop?', cancel_button: 'Stay' };
const defaultTexts = ['Leave the My Orvo app and go to browser?', 'Cancel'];

test.each<[DynamicAction, string[], string]>([
  [actionOf('journey.action.go_to', { url, exitDialog }), ['Off to the shop?', 'Stay'], url],
  [
    actionOf('mobile.prospect.link_account', { url, exitDialog }),
    defaultTexts,
    `${site}/shop/mobile/link-orvo-id`,
  ],
  [actionOf('broadband.prospect.find_out_more'), defaultTexts, `${site}/shop/choose?start=get-dtv`],
])(
  'action %# asks for confirmation before it opens the browser',
  async (action, texts, address) => {
    press(action);
    const { title, buttons: [cancel, confirm] = [] } = shownAlerts[0] ?? {};
    expect([title, cancel?.text]).toEqual(texts);
    confirm?.onPress?.();
    await waitFor(() => expect(openedInBrowser).toEqual([address]));
  },
);

test.each([
  ['amara', 'tel://08081570192'],
  ['niamh', 'tel://0209130120'],
])('for %s, the customer service number is %s', (customer, number) => {
  press(actionOf('vip.reward.action.call_us'), customer);
  expect(openedInBrowser).toEqual([number]);
});

test('a footer can contain a button to sign out', () => {
  const logout = jest.fn();
  const session = renderHook(useOAuth2).result.current;
  const footer = [{ tagged_task: { task: [{ tag: 'orvo.ux.user.error.sign_out.paragraph' }] } }];
  renderInApp(
    <OAuth2Context value={{ ...session, logout }}>
      <DynamicActions actions={getActionsFromArticle({ footer })} />
    </OAuth2Context>,
  );

  fireEvent.press(screen.getByRole('button', { name: 'Sign Out' }));
  expect(logout).toHaveBeenCalledTimes(1);
});

test.each([
  ['CINEMA', 1, [{ name: 'dynamicArticle.deeplink.screen', params: { id: 'claimed' } }]],
  [soldOutReward, 1, []],
  [undefined, 0, []],
])('a double press on the reward %s sends %i claim(s)', async (rewardCode, claims, opened) => {
  const additionalData = { rewardCode, successArticleId: 'claimed' };
  const { queryClient, unhandledActions } = press(
    actionOf('vip.reward.action.claim', { additionalData }),
  );
  fireEvent.press(screen.getByRole('button'));

  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  expect(queryClient.getMutationCache().getAll()).toHaveLength(claims);
  expect(unhandledActions).toMatchObject(opened);
});
