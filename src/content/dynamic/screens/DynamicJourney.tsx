import { getActionsFromJourney } from '../actions/buildActions';
import { getJourneyTarget } from '../dynamicContent';
import { useKovaV2ContentStackJourney } from '../queries/useJourney';
import { ArticleView, type DynamicContentProps } from './ArticleView';
import { journeyPagesTransformer } from './journeyPagesTransformer';

export function DynamicJourney({ id, ...view }: DynamicContentProps) {
  const query = useKovaV2ContentStackJourney(id);
  const article = getJourneyTarget(query.data)?.article?.[0];
  const pages = journeyPagesTransformer(query.data);
  const actions = getActionsFromJourney(query.data);
  return <ArticleView {...view} {...{ query, article, pages, actions }} />;
}
