import { getActionsFromPackageArticle } from '../actions/buildActions';
import { useKovaV2ContentStackPackage } from '../queries/usePackage';
import { ArticleView, type DynamicContentProps } from './ArticleView';

/** Renders the article about a TV package, always as a modal. */
export function DynamicPackage({ id, testID }: DynamicContentProps) {
  const query = useKovaV2ContentStackPackage([id]);
  const article = query.data?.[0]?.detailArticle;
  const actions = getActionsFromPackageArticle(article);
  return <ArticleView {...{ query, article, actions, testID }} modal />;
}
