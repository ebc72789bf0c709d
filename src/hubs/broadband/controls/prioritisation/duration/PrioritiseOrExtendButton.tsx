import { usePodContext } from 'content/pod';
import { SpinnerOverlayButton } from 'design/spinners';
import { elements, sections } from 'helpers/analyticsKeys';
import { type DeviceInfo, getAnalyticsElement, getDeviceAnalytics } from '../deviceAnalytics';
import { type PriorityRequest, usePrioritiseDevice } from './usePrioritiseDevice';

type Props = PriorityRequest & {
  deviceInfo: DeviceInfo;
  setIsInputError: (isError: boolean) => void;
};

/**
 * Confirms the duration. A new priority needs a second confirmation in an alert, but an extension
 * does not. The text comes from the surrounding content pod.
 */
export function PrioritiseOrExtendButton({ deviceInfo, setIsInputError, ...request }: Props) {
  const { duration, isPausedDevice, isExtendingPrioritisation } = request;
  const { getAlert, getCtaText } = usePodContext().helpers;
  const { send, isPending } = usePrioritiseDevice(request);

  function handleOnPress() {
    if (!duration) return setIsInputError(true);
    if (isExtendingPrioritisation) return send();
    getAlert(
      'zuviz3.devicePrioritisation.prioritiseDevice.alert',
      send,
      sections.devicePrioritisationConfirmation,
      `${getDeviceAnalytics(deviceInfo)}-${elements.continue}`,
    );
  }

  return (
    <SpinnerOverlayButton
      text={getCtaText(isPausedDevice ? '.confirmPaused' : '.confirm')}
      activeText={getCtaText(isPausedDevice ? '.confirmPaused' : '.confirmActive')}
      isActive={isPending}
      analyticsElement={getAnalyticsElement({
        ...deviceInfo,
        isPausedDevice,
        isExtendingPrioritisation,
      })}
      onPress={handleOnPress}
      testID="prioritise-device-button"
    />
  );
}
