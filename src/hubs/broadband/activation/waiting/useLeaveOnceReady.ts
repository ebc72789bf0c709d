import { useIsFocused } from '@react-navigation/native';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { useCorvNavigation, useRedirect } from '../../network/opening';

/** Help that was opened above the wait makes way for the good news beneath it. */
export function useLeaveOnceReady() {
  const { goBack } = useCorvNavigation();
  const isFocused = useIsFocused();
  useRedirect(goBack, useCorvane().isHubReady && isFocused);
}
