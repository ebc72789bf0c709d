import { createFooterActions } from 'content/dynamic/actions/buildActions';
import { getButtonTextForTaggedTask } from 'content/dynamic/actions/taggedTasks';
import type { VipRewardContent } from '../rewards/useKovaV2ContentStackVIPReward';

/** Returns the buttons below the article about a reward. */
export function vipRewardActionTransformer(reward?: VipRewardContent) {
  const cta = reward?.article_cta?.[0];
  return createFooterActions(reward?.detail_article?.[0], ({ tag, uid }) => ({
    buttonText: getButtonTextForTaggedTask(tag) || cta?.copy,
    url: cta?.url,
    textVal: { text: reward?.terms_and_conditions },
    additionalData: {
      rewardCode: reward?.reward_code,
      successArticleId: reward?.success_article?.[0]?.orvo_article_id,
    },
    testId: uid,
  }));
}
