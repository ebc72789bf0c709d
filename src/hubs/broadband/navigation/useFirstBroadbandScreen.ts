import { isUnknown, selectUserProfile } from 'core/customer';
import { getLoadState } from 'core/loading/getLoadState';
import { isFromEarlierRun } from 'core/loading/isFromEarlierRun';
import { useHasElapsed } from 'core/loading/useHasElapsed';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { useAppSelector } from 'core/store';
import type { ScreenName } from 'design/navigation';
import { CAN_ACCESS_KOVA_BB_SCREEN, hasPermission } from 'helpers/permissions';
import { ScreenNames } from 'helpers/screens';
import { useState } from 'react';
import { getBroadbandScreen } from './getBroadbandScreen';

const REFETCH_TIMEOUT = 2000;

const { BROADBAND_HUB_SCREEN } = ScreenNames;

/**
 * Chooses the first screen once everything has loaded. Later responses change it only for customers
 * who have bought broadband since then.
 */
export function useFirstBroadbandScreen() {
  const permissions = useAppSelector(({ user }) => user.additionalPermissions);
  const query = useUserProfileQuery({}, { select: selectUserProfile });
  const { data: profile, refetch } = query;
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
  const isMissing = !!profile && isUnknown(profile.portfolio, ['broadband', 'talk']);
  const suitableScreen =
    profile && !isMissing && !awaitsPermissions && !awaitsRefetch
      ? getBroadbandScreen({
          isExistingCustomer:
            profile.hasBroadbandOrTalk && hasPermission(permissions, CAN_ACCESS_KOVA_BB_SCREEN),
          isRoiCustomer: profile.isRoiCustomer,
        })
      : undefined;
  const mayChange = !firstScreen || suitableScreen === BROADBAND_HUB_SCREEN;
  if (suitableScreen && suitableScreen !== firstScreen && mayChange) setFirstScreen(suitableScreen);

  const hasFailed = isMissing || getLoadState(query).isError;
  return { firstScreen, refetchProfile: refetch, hasFailed, error: query.error };
}
