import { useDataLayer } from 'core/dataLayer/useDataLayer';
import {
  type UserProfileQueryVariables,
  useUserProfileQuery,
} from 'core/operations/userProfile.generated';
import { EventAction } from 'helpers/events';
import { useEffect } from 'react';
import { selectUserProfile } from './selectors';

/** Returns the customer's profile and reports their roles to the data layer. */
export function useTrackedUserProfile(
  variables: UserProfileQueryVariables = {},
  options?: Omit<Parameters<typeof useUserProfileQuery>[1], 'select'>,
  location = 'hook.useTrackedUserProfile',
) {
  const { emitSessionContextUpdate } = useDataLayer();
  const profile = useUserProfileQuery(variables, { ...options, select: selectUserProfile });
  const { data } = profile;

  useEffect(() => {
    emitSessionContextUpdate(EventAction.UPDATE_SESSION, location, {
      identityRole: data?.identity?.roles,
      identityNewRole: data?.me.userRoles,
    });
  }, [data, location, emitSessionContextUpdate]);

  return profile;
}
