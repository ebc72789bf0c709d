import { ScreenNames } from 'helpers/screens';
import { useCorvNavigation } from './useCorvNavigation';

/**
 * Returns a function that opens help on connecting a device, in a flow above the current screen.
 */
export function useConnectDevice() {
  const { push } = useCorvNavigation();
  return () =>
    push(ScreenNames.CORV_MODAL_NAVIGATOR, { screen: ScreenNames.CORV_CONNECT_MORE_DEVICES });
}
