import {
  type ContentQueryOptions,
  transformContentWithoutIncludes,
  useKOVAV2Content,
} from 'core/content';
import type { Article } from '../dynamicContent';

function transformArticleWithPage(body: string) {
  type Item = Article & { orvo_article_id?: string; title?: string };
  const article = transformContentWithoutIncludes<Item>(body)?.[0];
  if (!article) return null;
  const { orvo_article_id: reference, title, pages, footer, navigation_bar_title } = article;
  return { reference, title, pages, footer, navigation_bar_title };
}

export const useKovaV2ContentStackArticleWithPages = (
  id: string,
  options?: ContentQueryOptions<ReturnType<typeof transformArticleWithPage>>,
) =>
  useKOVAV2Content({
    id,
    request: { endpoint: 'article_with_pages', query: { orvo_article_id: id }, key: 'page' },
    includedContent: [
      'footer.tagged_task.task',
      'pages.page.content.label.texture',
      'pages.page.content.tagged_task.task',
    ],
    transform: transformArticleWithPage,
    options,
  });
