import { ScreenNames } from 'helpers/screens';
import { useCorvNavigation } from './useCorvNavigation';

/** Opens the help with connecting a device, as a flow of its own above whatever is open. */
export function useConnectDevice() {
  const { push } = useCorvNavigation();
  return () =>
    push(ScreenNames.CORV_MODAL_NAVIGATOR, { screen: ScreenNames.CORV_CONNECT_MORE_DEVICES });
}
