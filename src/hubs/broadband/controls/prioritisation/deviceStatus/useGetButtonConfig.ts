import { useDeviceDetails } from './DeviceDetailsProvider';
import { decideButton, decideNextScreen } from './priorityButton';

/** Returns the device's priority button, if it has one, and the screen that the button opens. */
export function useGetButtonConfig() {
  const device = useDeviceDetails();
  return {
    config: decideButton(device),
    getNextScreenWithParams: ({ isSignalWeak }: { isSignalWeak: boolean }) =>
      decideNextScreen(device, isSignalWeak),
  };
}
