import type { UseQueryResult } from '@tanstack/react-query';
import { vip } from 'config/copy/vip';
import { ScreenWithHeader } from 'design/frames';

type Props = {
  /** What may yet bring the reward. */
  query?: UseQueryResult<unknown, unknown>;
};

/** Stands in for a reward that cannot be shown. Only what has failed is worth another try. */
export function DeadEnd({ query }: Props) {
  const isLoading = !!query && query.fetchStatus !== 'idle';
  return (
    <ScreenWithHeader
      title={vip.title}
      goBack
      isLoading={isLoading}
      isError
      retry={query?.isError || isLoading ? () => query?.refetch() : undefined}
      testID="vip-dead-end"
    />
  );
}
