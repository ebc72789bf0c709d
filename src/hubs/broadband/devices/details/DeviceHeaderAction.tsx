import { StylableSection } from 'design/press';
import { sections } from 'helpers/analyticsKeys';
import { useDeviceDetails } from '../../controls/prioritisation/deviceStatus';
import { PauseDeviceButton } from './PauseDeviceButton';

/**
 * Renders no button while the device's profile is in downtime, because a single device can then be
 * neither paused nor woken.
 */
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
