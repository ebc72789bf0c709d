import { StylableSection } from 'design/press';
import { sections } from 'helpers/analyticsKeys';
import { useDeviceDetails } from '../../controls/prioritisation/deviceStatus';
import { PauseDeviceButton } from './PauseDeviceButton';

/** In its profile's downtime a device can be neither paused nor woken by itself. */
export function DeviceHeaderAction() {
  const { isDowntimeActive, isPaused, reference } = useDeviceDetails();
  return (
    <StylableSection
      name={isPaused ? sections.wakeUpDevice : sections.pauseDevice}
      marginTopSize="m"
    >
      {!isDowntimeActive && <PauseDeviceButton isPaused={isPaused} deviceReference={reference} />}
    </StylableSection>
  );
}
