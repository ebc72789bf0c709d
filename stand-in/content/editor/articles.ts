import type { Tag } from 'content/dynamic/actions/taggedTasks';
import type { Article, Campaign, ContentHero, Journey } from 'content/dynamic/dynamicContent';
import type { ContentSection } from 'content/dynamic/sections/section';
import type { ExitDialog } from 'webPages/actions/urlAction';
import type { PictureName } from '../../pictures';
import { blurHashOf } from './media';
import { publish } from './publish';
import { fileOf } from './sections';

/**
 * `text` is ignored in articles, packages and rewards, where the tag determines the button's label.
 */
type ButtonDraft = { tag: Tag; text?: string; url?: string; exitDialog?: ExitDialog };

type ArticleDraft = { title: string; pages: ContentSection[][]; buttons?: ButtonDraft[] };

const toArticle = ({ title, pages, buttons = [] }: ArticleDraft): Article => ({
  navigation_bar_title: title,
  pages: pages.map((content, index) => ({ page: { content, _metadata: { uid: `p${index}` } } })),
  footer: buttons.map(({ tag }) => ({ tagged_task: { task: [{ tag }], _metadata: { uid: tag } } })),
});

const toTarget = (draft: ArticleDraft) => ({
  article: [toArticle(draft)],
  article_cta: draft.buttons?.map(({ tag, text, url, exitDialog }) => ({
    button_text: text,
    url,
    exit_dialog: exitDialog,
    _metadata: { uid: tag },
  })),
});

export const article = (id: string, draft: ArticleDraft) =>
  publish('article', { orvo_article_id: id, title: draft.title, ...toArticle(draft) });

export const campaign = (id: string, draft: ArticleDraft) =>
  publish<Campaign>('campaign', {
    campaign_id: id,
    article: [toArticle(draft)],
    cta: draft.buttons?.map(({ tag, text, url }) => ({
      title: text,
      url,
      _metadata: { uid: tag },
    })),
  });

export const contentHero = (id: string, draft: ArticleDraft) =>
  publish<ContentHero & { content_hero_id: string }>('contentHero', {
    content_hero_id: id,
    new_action: { open: [{ article: toTarget(draft) }] },
  });

type JourneyDraft = {
  tile: { title: string; body: string; picture: PictureName; type?: 'content' | 'primary' };
  /** An article, or the address of a web page that opens in the app. */
  opens: ArticleDraft | string;
};

export const journey = (id: string, { tile: { picture, ...texts }, opens }: JourneyDraft) =>
  publish<Journey>('journey', {
    journey_id: id,
    title: texts.title,
    new_tile: { ...texts, image: fileOf(picture), blur_hash: blurHashOf(picture) },
    action: {
      open: [
        typeof opens === 'string'
          ? { url_internal: { url: opens, e05_url: opens } }
          : { article: toTarget(opens) },
      ],
    },
  });

type RewardDraft = ArticleDraft & {
  terms: string;
  /** The id of the article to show after a claim. */
  success?: string;
};

/** A loyalty reward that opens in the app. */
export const vipReward = (code: string, { terms, success, ...draft }: RewardDraft) =>
  publish('vipReward', {
    reward_code: code,
    detail_article: [toArticle(draft)],
    terms_and_conditions: terms,
    success_article: success ? [{ orvo_article_id: success }] : [],
  });

/** Describes the products of the catalogue that have these ids. */
export const tvPackage = (ids: string[], draft: ArticleDraft & { picture: PictureName }) =>
  publish('tvPackage', {
    package_id: ids,
    heading: draft.title,
    image: { file: fileOf(draft.picture) },
    detail_article: [toArticle(draft)],
  });
