import { vip } from 'config/copy/vip';
import { getLoadState } from 'core/getLoadState';
import { useTrackedVIPStatus, vipRegisteredStatusSelector } from 'core/loyalty';
import { ScreenWithHeroImage } from 'design/frames';
import { useRefreshOnRequest } from 'design/navigation/useRefreshOnRequest';
import { VIPUnregisteredLayout } from '../invitation/VIPUnregisteredLayout';
import { VIPRegisteredLayout } from './VIPRegisteredLayout';

/** Shows the rewards to members with a tier, and an invitation to join to everyone else. */
export function VIPScreen() {
  const query = useTrackedVIPStatus(vipRegisteredStatusSelector);
  const refetch = () => void query.refetch();
  useRefreshOnRequest(refetch);

  if (!query.data) {
    return <ScreenWithHeroImage title={vip.title} {...getLoadState(query)} retry={refetch} />;
  }
  const { status, code } = query.data;
  return status && code ? (
    <VIPRegisteredLayout tierCode={code} testID="vip-registered-welcome-screen" />
  ) : (
    <VIPUnregisteredLayout testID="vip-unregistered-welcome-screen" />
  );
}
