import { ScreenNames } from 'helpers/screens';
import { useCorvNavigation } from '../../network/opening';

/**
 * Returns a function that opens the profile's page inside the flow, where the customer can end or
 * edit its downtime.
 */
export function useManageDowntime(groupReference = '') {
  const { navigate } = useCorvNavigation();
  return () => navigate(ScreenNames.CORV_PROFILE_DETAIL_SCREEN, { groupReference, isModal: true });
}
