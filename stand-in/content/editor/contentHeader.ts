import type { ContentSection } from 'content/dynamic/sections/section';
import type { ContentHeader } from 'content/hero/contentHeader';
import { publish } from './publish';

type HeaderDraft = {
  sections: ContentSection[];
  /** Without `text`, the app uses its default label. */
  button?: { text?: string; url: string } | { article: string };
};

const toTarget = (button: NonNullable<HeaderDraft['button']>) =>
  'article' in button
    ? { article: { article: [{ orvo_article_id: button.article }] } }
    : {
        url_internal: { button_text: [{ text: button.text }], link: [{ default_url: button.url }] },
      };

/** The hero at the top of a hub. */
export const contentHeader = (key: string, { sections, button }: HeaderDraft) =>
  publish<ContentHeader & { orvo_id: string }>('contentHeader', {
    orvo_id: key,
    content: sections,
    content_header_button_action: button ? [{ action: { open: [toTarget(button)] } }] : [],
  });
