import type { PropsWithChildren } from 'react';
import { getActionsFromArticle } from '../actions/buildActions';
import { useKovaV2ContentStackArticleWithPages } from '../queries/useArticle';
import type { DynamicViewProps } from '../view/DynamicView';
import { ArticleView, type DynamicContentProps } from './ArticleView';

type Props = DynamicContentProps &
  Pick<DynamicViewProps, 'bottomContent' | 'groupContentForAccessibility'>;

/** Renders an article. The children appear at the end of each page. */
export function DynamicArticle({ id, children, ...view }: PropsWithChildren<Props>) {
  const query = useKovaV2ContentStackArticleWithPages(id);
  const article = query.data;
  const actions = getActionsFromArticle(article);
  return <ArticleView {...view} {...{ query, article, actions }} innerContent={children} />;
}
