import { selectUserProfile } from 'core/customer/selectors';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { useAppSelector } from 'core/store';
import type { ScreenName } from 'design/navigation';
import { CAN_ACCESS_KOVA_BB_SCREEN, hasPermission } from 'helpers/permissions';
import { useState } from 'react';
import { getBroadbandScreen } from './getBroadbandScreen';

/** Chosen once, when all is known: later answers do not move the customer. */
export function useFirstBroadbandScreen() {
  const permissions = useAppSelector(({ user }) => user.additionalPermissions);
  const {
    data: profile,
    isPending,
    refetch,
  } = useUserProfileQuery({}, { select: selectUserProfile });
  const [firstScreen, setFirstScreen] = useState<ScreenName>();

  // The store has them a moment after the profile that brings them.
  const awaitsPermissions = !permissions && !!profile?.identity?.permissions;
  if (!firstScreen && !isPending && !awaitsPermissions) {
    setFirstScreen(
      getBroadbandScreen({
        isExistingCustomer:
          !!profile?.hasBroadbandOrTalk && hasPermission(permissions, CAN_ACCESS_KOVA_BB_SCREEN),
        isRoiCustomer: !!profile?.isRoiCustomer,
      }),
    );
  }
  return { firstScreen, refetchProfile: refetch };
}
