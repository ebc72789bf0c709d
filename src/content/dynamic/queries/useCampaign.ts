import { type ContentQueryOptions, transformContent, useKOVAV2Content } from 'core/content';
import type { Campaign } from '../dynamicContent';

function transformCampaign(body: string): Campaign | null {
  const campaign = transformContent<Campaign>(body)?.[0];
  if (!campaign) return null;
  const { campaign_id, article, cta } = campaign;
  return { campaign_id, article, cta };
}

export const useKovaV2ContentStackCampaign = (
  id: string,
  options?: ContentQueryOptions<Campaign | null>,
) =>
  useKOVAV2Content({
    id,
    request: { endpoint: 'campaign', query: { campaign_id: id } },
    includedContent: ['article', 'article.footer.tagged_task.task'],
    transform: transformCampaign,
    options,
  });
