import { useNavigation } from '@react-navigation/native';
import type { UseQueryResult } from '@tanstack/react-query';
import { vip, vipRewardUnavailable } from 'config/copy/vip';
import { ScreenFrame } from 'design/frames/ScreenFrame';
import { Info } from 'design/icons';
import { ErrorLayout } from 'design/status';

type Props = {
  /** The query that may still load the reward. */
  query?: UseQueryResult<unknown, unknown>;
};

/** Shown in place of a reward that is not available. Offers a retry if the query has failed. */
export function DeadEnd({ query }: Props) {
  const navigation = useNavigation();
  return (
    <ScreenFrame
      header={{ title: vip.title, goBack: true }}
      isLoading={!!query && query.fetchStatus !== 'idle'}
      isError={query?.isError}
      error={query?.error}
      retry={() => query?.refetch()}
      testID="vip-dead-end"
    >
      <ErrorLayout
        {...vipRewardUnavailable}
        icon={Info}
        iconState="default"
        onPress={() => navigation.goBack()}
        hideLogout
      />
    </ScreenFrame>
  );
}
