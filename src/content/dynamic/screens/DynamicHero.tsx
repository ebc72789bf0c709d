import { getActionsFromHero } from '../actions/buildActions';
import { getHeroTarget } from '../dynamicContent';
import { useKovaV2ContentStackHero } from '../queries/useContentHero';
import { ArticleView, type DynamicContentProps } from './ArticleView';

/** Renders the article that a hero opens, not the hero itself. */
export function DynamicHero({ id, ...view }: DynamicContentProps) {
  const query = useKovaV2ContentStackHero(id);
  const article = getHeroTarget(query.data)?.article?.[0];
  const actions = getActionsFromHero(query.data);
  return <ArticleView {...view} {...{ query, article, actions }} />;
}
