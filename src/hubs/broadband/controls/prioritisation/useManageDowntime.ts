import { ScreenNames } from 'helpers/screens';
import { useCorvNavigation } from '../../network/opening';

/** Opens a profile's page within the flow, where its downtime can be ended or changed. */
export function useManageDowntime(groupReference = '') {
  const { navigate } = useCorvNavigation();
  return () => navigate(ScreenNames.CORV_PROFILE_DETAIL_SCREEN, { groupReference, isModal: true });
}
