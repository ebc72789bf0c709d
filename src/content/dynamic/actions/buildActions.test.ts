import { KovaEnvironmentVariables } from 'config/settings';
import {
  getActionsFromArticle,
  getActionsFromCampaign,
  getActionsFromHero,
  getActionsFromJourney,
  getActionsFromPackageArticle,
} from './buildActions';

KovaEnvironmentVariables.UpdateEnvironmentVariable('ORVO_URL_ORIGIN', 'https://site.example/');

const tag = (name: string) => `orvo.ux.user.${name}.entry.paragraph`;
const footerOf = (...names: string[]) =>
  names.map((name) => ({ tagged_task: { task: [{ tag: tag(name) }], _metadata: { uid: name } } }));

const sharedFooter = [
  {},
  { tagged_task: { task: [] } },
  ...footerOf('journey.action.go_to', 'campaign.action.find_out_more', 'hubs'),
];
const targetOf = (...texts: string[]) => ({
  open: [
    {
      article: {
        article: [{ footer: sharedFooter }],
        article_cta: texts.map((button_text) => ({ button_text })),
      },
    },
  ],
});

test.each([
  [
    'a campaign ignores the tags of journeys',
    getActionsFromCampaign({ article: [{ footer: sharedFooter }], cta: [{ title: 'One' }] }),
    [
      [tag('campaign.action.find_out_more'), 'One'],
      [tag('hubs'), undefined],
    ],
  ],
  [
    'a journey ignores the tags of campaigns',
    getActionsFromJourney({ action: targetOf('One', 'Two') }),
    [
      [tag('journey.action.go_to'), 'One'],
      [tag('hubs'), 'Two'],
    ],
  ],
  [
    'a hero uses all tags',
    getActionsFromHero({ new_action: targetOf('One', 'Two') }),
    [
      [tag('journey.action.go_to'), 'One'],
      [tag('campaign.action.find_out_more'), 'Two'],
      [tag('hubs'), undefined],
    ],
  ],
  ['a hero without a target has no actions', getActionsFromHero({ new_action: {} }), []],
])('assigns the texts to the footer’s tasks in order: %s', (_, actions, expected) => {
  expect(actions.map(({ taggedTask, data }) => [taggedTask, data.buttonText])).toEqual(expected);
});

test('articles and packages use the text and URL that the app has for the tag', () => {
  const article = { footer: footerOf('customer_hub.tv') };
  const task = { taggedTask: tag('customer_hub.tv'), action: 'TASK_OPEN_INTERNAL_WEBVIEW' };
  const buttonText = 'Manage TV Package';
  const url = 'https://site.example/hub/tv';

  expect(getActionsFromArticle(article)).toEqual([
    { ...task, actionValue: url, data: { buttonText, testId: 'customer_hub.tv' } },
  ]);
  expect(getActionsFromPackageArticle(article)).toEqual([
    { ...task, data: { buttonText, url }, openInModal: true },
  ]);
});
