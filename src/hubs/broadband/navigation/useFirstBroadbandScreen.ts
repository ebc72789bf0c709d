import { selectUserProfile } from 'core/customer/selectors';
import { getLoadState } from 'core/getLoadState';
import { isFromEarlierRun } from 'core/isFromEarlierRun';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { useAppSelector } from 'core/store';
import { useHasElapsed } from 'core/useHasElapsed';
import { useRetryOnFocus } from 'core/useRetryOnFocus';
import type { ScreenName } from 'design/navigation';
import { CAN_ACCESS_KOVA_BB_SCREEN, hasPermission } from 'helpers/permissions';
import { useState } from 'react';
import { getBroadbandScreen } from './getBroadbandScreen';

const REFETCH_TIMEOUT = 2000;

/** Chooses the first screen once everything has loaded. Later responses do not change it. */
export function useFirstBroadbandScreen() {
  const permissions = useAppSelector(({ user }) => user.additionalPermissions);
  const query = useUserProfileQuery({}, { select: selectUserProfile });
  const { data: profile, refetch } = query;
  useRetryOnFocus();
  const hasTimedOut = useHasElapsed(REFETCH_TIMEOUT);
  const [firstScreen, setFirstScreen] = useState<ScreenName>();

  // The permissions are stored slightly later than the profile that includes them.
  const awaitsPermissions = !permissions && !!profile?.identity?.permissions;
  // If the profile was cached in an earlier run, waits for the refetch: customers who have ordered
  // broadband since then must not see the sales page.
  const awaitsRefetch =
    !firstScreen &&
    !hasTimedOut &&
    !profile?.hasBroadbandOrTalk &&
    query.isFetching &&
    isFromEarlierRun(query);
  if (!firstScreen && profile && !awaitsPermissions && !awaitsRefetch) {
    setFirstScreen(
      getBroadbandScreen({
        isExistingCustomer:
          profile.hasBroadbandOrTalk && hasPermission(permissions, CAN_ACCESS_KOVA_BB_SCREEN),
        isRoiCustomer: profile.isRoiCustomer,
      }),
    );
  }
  return { firstScreen, refetchProfile: refetch, hasFailed: getLoadState(query).isError };
}
