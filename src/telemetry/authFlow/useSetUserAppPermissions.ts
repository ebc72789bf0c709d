import { useTrackedUserProfile } from 'core/customer/useTrackedUserProfile';
import { useAppDispatch } from 'core/store';
import { setUser } from 'core/store/userSlice';
import { NON_SCREEN_LOCATIONS } from 'helpers/events';
import { useEffect } from 'react';
import { readAppPermissions } from './readAppPermissions';

/** Copies the permissions from the customer's profile into the store. */
export function useSetUserAppPermissions(enabled = false) {
  const dispatch = useAppDispatch();
  const { data } = useTrackedUserProfile(
    {},
    { enabled },
    NON_SCREEN_LOCATIONS.USE_SET_USER_APP_PERMISSIONS,
  );
  const identity = data?.identity;

  useEffect(() => {
    const permissions = enabled ? readAppPermissions({ identity }) : undefined;
    if (permissions) dispatch(setUser(permissions));
  }, [enabled, identity, dispatch]);
}
