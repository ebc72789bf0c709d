import { getActionsFromCampaign } from '../actions/buildActions';
import { useKovaV2ContentStackCampaign } from '../queries/useCampaign';
import { ArticleView, type DynamicContentProps } from './ArticleView';

export function DynamicCampaign({ id, ...view }: DynamicContentProps) {
  const query = useKovaV2ContentStackCampaign(id);
  const article = query.data?.article?.[0];
  const actions = getActionsFromCampaign(query.data);
  return <ArticleView {...view} {...{ query, article, actions }} />;
}
