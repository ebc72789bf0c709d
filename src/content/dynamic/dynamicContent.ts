import type { ExitDialog } from 'webPages/actions/urlAction';
import type {
  Asset,
  BlurHash,
  ContentSection,
  DeepPartial,
  Identified,
  Texture,
} from './sections/section';

export type PageEntry = DeepPartial<{ page: Identified & { content: ContentSection[] } }>;

/**
 * The buttons below an article. Each refers to a task by its tag, such as
 * "orvo.ux.user.hubs.entry.paragraph".
 */
export type Footer = DeepPartial<{ tagged_task: Identified & { task: { tag: string }[] } }[]>;

/**
 * The content of a dynamic screen. Campaigns, journeys, heroes and packages contain articles too.
 */
export type Article = DeepPartial<{
  navigation_bar_title: string;
  pages: PageEntry[];
  footer: Footer;
}>;

/** An article, with labels and URLs for the buttons in its footer. */
export type ArticleTarget = DeepPartial<{
  article: Article[];
  article_cta: (Identified & { button_text: string; url: string; exit_dialog: ExitDialog })[];
}>;

/** The URL of a web page, in production and in the test environment. */
type WebTarget = { url: string; e05_url: string };

export type Campaign = DeepPartial<{
  campaign_id: string;
  article: Article[];
  cta: (Identified & { title: string; url: string })[];
}>;

export type ContentHero = DeepPartial<{ new_action: { open: { article: ArticleTarget }[] } }>;

export type Journey = DeepPartial<{
  journey_id: string;
  title: string;
  action: {
    open: {
      article: ArticleTarget;
      url_internal: WebTarget;
      url_external: WebTarget & { exit_dialog: ExitDialog };
    }[];
  };
  new_tile: {
    image: Asset;
    blur_hash: BlurHash;
    focal_point: unknown;
    title: string;
    title_texture: Texture[];
    body: string;
    /** Identifies the tile on its screen, such as "primary". */
    type: string;
  };
}>;

export const getHeroTarget = (hero?: ContentHero | null) => hero?.new_action?.open?.[0]?.article;

export const getJourneyTarget = (journey?: Journey | null) => journey?.action?.open?.[0]?.article;
