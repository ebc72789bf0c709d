import { useDeviceDetails } from './DeviceDetailsProvider';
import { decideButton, decideNextScreen } from './priorityButton';

/** Which priority button the device has, and where it leads. */
export function useGetButtonConfig() {
  const device = useDeviceDetails();
  return {
    config: decideButton(device),
    getNextScreenWithParams: ({ isSignalWeak }: { isSignalWeak: boolean }) =>
      decideNextScreen(device, isSignalWeak),
  };
}
