import { useNavigation } from '@react-navigation/native';
import { PodButton } from 'content/buttons';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';

/** Every way through the sales pages ends at the choice of a device. */
export function useOpenHardware() {
  const { navigate } = useNavigation();
  return () => navigate(ScreenNames.TV_PROSPECT_HARDWARE);
}

export const fullWidth = { marginHorizontal: 0 };

/** The button ".cta" of the pod around it, whatever address editors gave that. */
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
