import { useNavigation } from '@react-navigation/native';
import { PodButton } from 'content/buttons';
import { fullWidth } from 'design/buttons';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';

/** Returns a function that opens the list of devices, where all sales pages lead. */
export function useOpenHardware() {
  const { navigate } = useNavigation();
  return () => navigate(ScreenNames.TV_PROSPECT_HARDWARE);
}

/**
 * Renders the ".cta" button of the surrounding pod. Opens the list of devices, even if the content
 * has another URL.
 */
export function HardwareButton(button: { useTextAsAnalyticsElement?: boolean; testID?: string }) {
  const openHardware = useOpenHardware();
  return (
    <PodButton
      ctaKey=".cta"
      analyticsElement={elements.getOrvoEntertainment}
      onPress={openHardware}
      containerStyle={fullWidth}
      {...button}
    />
  );
}
