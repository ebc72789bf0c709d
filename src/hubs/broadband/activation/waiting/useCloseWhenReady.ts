import { useIsFocused } from '@react-navigation/native';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { useRedirect } from 'design/navigation/useRedirect';
import { useCorvNavigation } from '../../network/opening';

/** Closes a help screen once the hub is ready, to show the success screen beneath it. */
export function useCloseWhenReady() {
  const { goBack } = useCorvNavigation();
  const isFocused = useIsFocused();
  useRedirect(goBack, useCorvane().isHubReady && isFocused);
}
