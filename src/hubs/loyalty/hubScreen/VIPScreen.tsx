import { useIsFetching } from '@tanstack/react-query';
import { vip } from 'config/copy/vip';
import { getLoadState } from 'core/loading/getLoadState';
import { useIsOutdated } from 'core/loading/useIsOutdated';
import { useTrackedVIPStatus, vipRegisteredStatusSelector } from 'core/loyalty';
import { useVipStatusQuery } from 'core/operations/vipStatus.generated';
import { ScreenWithHeroImage } from 'design/frames';
import { useRefreshOnRequest } from 'design/navigation/useRefreshOnRequest';
import { VIPUnregisteredLayout } from '../invitation/VIPUnregisteredLayout';
import { VIPRegisteredLayout } from './VIPRegisteredLayout';

const statusKey = useVipStatusQuery.getKey({});

/** Shows the rewards to members with a tier, and an invitation to join to everyone else. */
export function VIPScreen() {
  const query = useTrackedVIPStatus(vipRegisteredStatusSelector);
  const refetch = () => void query.refetch();
  useRefreshOnRequest(refetch);

  const isFetching = useIsFetching({ queryKey: statusKey }) > 0;
  const { status, code } = query.data ?? {};
  // Only a refetch returns the tier of a customer who has just joined.
  const awaitsTier = useIsOutdated(statusKey) && status && !code;
  if (!query.data || awaitsTier) {
    const state = getLoadState({ ...query, isFetching, data: undefined });
    return <ScreenWithHeroImage title={vip.title} {...state} retry={refetch} />;
  }
  return status && code ? (
    <VIPRegisteredLayout tierCode={code} testID="vip-registered-welcome-screen" />
  ) : (
    <VIPUnregisteredLayout testID="vip-unregistered-welcome-screen" />
  );
}
