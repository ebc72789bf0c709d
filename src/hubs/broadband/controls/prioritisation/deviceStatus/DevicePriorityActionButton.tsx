import { PodButton } from 'content/buttons';
import { Section } from 'design/press';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { useCorvNavigation } from '../../../network/opening';
import { useDeviceDetails } from './DeviceDetailsProvider';
import { useGetButtonConfig } from './useGetButtonConfig';

/**
 * Opens the prioritisation flow at the step that suits the device. Use this button inside the
 * content pod of the device page.
 */
export function DevicePriorityActionButton() {
  const device = useDeviceDetails();
  const { config, getNextScreenWithParams } = useGetButtonConfig();
  const navigation = useCorvNavigation();
  if (!config) return null;

  async function openFlow() {
    // Checks the signal only if the next step depends on it. Managing an existing priority does
    // not, and the introduction screen runs the check itself.
    const needsSignal = !device.isPrioritised && device.hasUserPrioritisedDevicesBefore;
    const isSignalWeak = needsSignal && (await device.checkIsSignalWeak());
    // The customer may have left the page during the check.
    if (!navigation.isFocused()) return;
    navigation.modalNav({
      screen: ScreenNames.CORV_DEVICE_PRIORITISATION_NAVIGATOR,
      params: getNextScreenWithParams({ isSignalWeak }),
    });
  }

  return (
    <Section name={sections.deviceDetails}>
      <PodButton
        ctaKey={config.key}
        component="spinner"
        type="secondary"
        transparentOverlay
        isActive={device.isFetchingSignalStrength}
        analyticsElement={config.analyticsElement}
        onPress={openFlow}
      />
    </Section>
  );
}
