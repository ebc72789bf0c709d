import type { Article } from 'content/dynamic/dynamicContent';
import type { DeepPartial } from 'content/dynamic/sections/section';
import { type ContentQueryOptions, transformContent, useTraceKOVAV2Content } from 'core/content';
import { getPrimaryCountry } from 'core/customer/profile';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';

/** The content about a reward. */
export type VipRewardContent = DeepPartial<{
  /** May end with a country, such as "CINEMA:ROI". */
  reward_code: string;
  detail_article: Article[];
  article_cta: { copy: string; url: string }[];
  terms_and_conditions: string;
  success_article: { orvo_article_id: string }[];
}>;

const includedContent = [
  'detail_article',
  'detail_article.pages.page.content.label.texture',
  'detail_article.footer.tagged_task.task',
  'success_article',
];

const transformVIPReward = (body: string): VipRewardContent[] =>
  transformContent<VipRewardContent>(body) ?? [];

/**
 * Loads the content about one or more rewards. For a list of codes, also looks for codes that end
 * with the customer's country, once the country has loaded.
 */
export function useKovaV2ContentStackVIPReward(
  codes: string | readonly string[],
  { enabled = true, ...options }: ContentQueryOptions<VipRewardContent[]> = {},
) {
  const isList = typeof codes !== 'string';
  const { data: country, isLoading } = useUserProfileQuery(
    {},
    { select: getPrimaryCountry, enabled: isList },
  );
  const reward_code = isList
    ? { $in: [...codes.map((code) => `${code}:${country}`), ...codes] }
    : codes;

  return useTraceKOVAV2Content({
    id: [codes].flat().join(','),
    request: { endpoint: 'vip_reward', query: { reward_code } },
    includedContent,
    transform: transformVIPReward,
    options: { ...options, enabled: !(isList && isLoading) && enabled },
  });
}
