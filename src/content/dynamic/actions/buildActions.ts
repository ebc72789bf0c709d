import {
  type Article,
  type ArticleTarget,
  type Campaign,
  type ContentHero,
  getHeroTarget,
  getJourneyTarget,
  type Journey,
} from '../dynamicContent';
import type { DynamicAction } from './dynamicAction';
import {
  getActionForTaggedTask,
  getButtonTextForTaggedTask,
  getValueForTaggedTask,
  type Tag,
} from './taggedTasks';

// Campaigns and journeys can share an article. Campaigns skip the journey tags, and journeys skip
// the campaign tags.
const journeyTags: Tag[] = [
  'orvo.ux.user.journey.action.find_out_more.entry.paragraph',
  'orvo.ux.user.journey.action.go_to.entry.paragraph',
];
const campaignTags: Tag[] = [
  'orvo.ux.user.campaign.action.find_out_more.entry.paragraph',
  'orvo.ux.user.campaign.action.go_to.entry.paragraph',
];

type Entry = { tag: string; uid?: string };
type GetData = (entry: Entry, position: number) => DynamicAction['data'];

/**
 * Returns one action per task in the article's footer. Tasks with a tag in `skipped` are left out
 * and do not count for `position`.
 */
export const createFooterActions = (
  article: Article | null | undefined,
  getData: GetData,
  skipped: readonly string[] = [],
): DynamicAction[] =>
  (article?.footer ?? [])
    .flatMap(({ tagged_task }) => {
      const tag = tagged_task?.task?.[0]?.tag;
      return tag && !skipped.includes(tag) ? { tag, uid: tagged_task._metadata?.uid } : [];
    })
    .map((entry, position) => ({
      taggedTask: entry.tag,
      action: getActionForTaggedTask(entry.tag),
      actionValue: getValueForTaggedTask(entry.tag),
      data: getData(entry, position),
    }));

const getActionsFromTarget = (target?: ArticleTarget, skipped?: Tag[]) =>
  createFooterActions(
    target?.article?.[0],
    (_, position) => {
      const { button_text, url, exit_dialog, _metadata } = target?.article_cta?.[position] ?? {};
      return { buttonText: button_text, url, exitDialog: exit_dialog, testId: _metadata?.uid };
    },
    skipped,
  );

export const getActionsFromArticle = (article?: Article | null) =>
  createFooterActions(article, ({ tag, uid }) => ({
    buttonText: getButtonTextForTaggedTask(tag),
    testId: uid,
  }));

export const getActionsFromCampaign = (campaign?: Campaign | null) =>
  createFooterActions(
    campaign?.article?.[0],
    (_, position) => {
      const { title, url, _metadata } = campaign?.cta?.[position] ?? {};
      return { buttonText: title, url, testId: _metadata?.uid };
    },
    journeyTags,
  );

export const getActionsFromHero = (hero?: ContentHero | null) =>
  getActionsFromTarget(getHeroTarget(hero));

export const getActionsFromJourney = (journey?: Journey | null) =>
  getActionsFromTarget(getJourneyTarget(journey), campaignTags);

export const getActionsFromPackageArticle = (detailArticle?: Article): DynamicAction[] =>
  createFooterActions(detailArticle, ({ tag }) => ({
    buttonText: getButtonTextForTaggedTask(tag),
    url: getValueForTaggedTask(tag),
  })).map(({ actionValue: _, ...action }) => ({ ...action, openInModal: true }));
