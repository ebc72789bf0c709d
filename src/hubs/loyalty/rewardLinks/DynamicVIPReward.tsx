import { vip } from 'config/copy/vip';
import type { DynamicContentProps } from 'content/dynamic/screens/ArticleView';
import { DynamicView } from 'content/dynamic/view/DynamicView';
import { ScreenNames } from 'helpers/screens';
import { useTrackedScreen } from 'telemetry/analytics/useTrackedScreen';
import { DynamicVIPStretchReward } from '../partner/DynamicVIPStretchReward';
import { useKovaV2ContentStackVIPReward } from '../rewards/useKovaV2ContentStackVIPReward';
import { DeadEnd } from '../shared/DeadEnd';
import { vipRewardActionTransformer } from './vipRewardActionTransformer';

type Props = Partial<DynamicContentProps> & { category?: string; promoId?: string };

/**
 * Shows the article about a reward. If there is no article, opens the partner's website for the
 * `category`.
 */
export function DynamicVIPReward({
  id = '',
  category,
  promoId,
  fullPage = true,
  goBack = true,
  ...view
}: Props) {
  const query = useKovaV2ContentStackVIPReward(id.toUpperCase(), { enabled: !!id });
  const code = query.data?.[0]?.reward_code;
  useTrackedScreen(code && `${ScreenNames.DYNAMIC_VIPREWARD}.${code.replace(':', '.')}`);

  const reward = query.data?.find(({ detail_article }) => detail_article?.length);
  const pages = reward?.detail_article?.[0]?.pages;

  if (pages?.length) {
    return (
      <DynamicView
        {...view}
        title={vip.title}
        pages={pages}
        actions={vipRewardActionTransformer(reward)}
        fullPage={fullPage}
        goBack={goBack}
      />
    );
  }
  if (category) return <DynamicVIPStretchReward category={category} promoId={promoId} />;
  return <DeadEnd query={query} />;
}
