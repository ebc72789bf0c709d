import { useVipRewardsQuery } from 'core/operations/vipRewards.generated';
import { vipRewardsSelector } from './vipRewardsSelector';

type Options = { rewardGroups: readonly string[]; enabled?: boolean };

export function useVipRewards({ rewardGroups, enabled = true }: Options) {
  const { data, isLoading, isError, error, refetch } = useVipRewardsQuery(
    { rewardsContext: rewardGroups.join(',') },
    { select: vipRewardsSelector, enabled },
  );
  return { data, isLoading, isError, error: error instanceof Error ? error : null, refetch };
}
