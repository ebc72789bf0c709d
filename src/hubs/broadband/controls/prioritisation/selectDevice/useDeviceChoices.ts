import { deviceSearch } from 'config/copy/homeWifi/devices';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { useMemo, useState } from 'react';
import { type Device, Devices, type Hub } from '../../../network/model';
import {
  type ChipItem,
  getFilterLabels,
  isSelectedDeviceType,
} from '../../../network/model/devices/deviceFilters';
import { getDeviceAnalytics } from '../deviceAnalytics';

const { chips: labels } = deviceSearch;

const all: ChipItem = { label: labels.all, analyticsElement: 'all' };
const filterChips = [
  all,
  { label: labels.computer, analyticsElement: 'computer' },
  { label: labels.phone, analyticsElement: 'phone' },
  { label: labels.console, analyticsElement: 'console' },
  { label: labels.tablet, analyticsElement: 'tab' },
  { label: labels.tv, analyticsElement: 'tv' },
  { label: labels.other, analyticsElement: 'other' },
];

const toOption = (device: Device, index: number) => ({
  title: device.displayName,
  subtitle: device.getConnectionSubtitleMessage(false),
  value: device.connection.macAddress,
  iconConfig: { icon: device.icon, status: device.status },
  analyticsElement: `device-${index + 1}-${getDeviceAnalytics(device)}`,
});

export type DeviceChoices = ReturnType<typeof useDeviceChoices>;

/**
 * Returns the devices that can be prioritised, filtered by the selected chip. Recently prioritised
 * devices come first.
 */
export function useDeviceChoices(hub?: Hub) {
  const { prioritisedDeviceLog } = useCorvane();
  const [wantedChip, chooseChip] = useState<ChipItem | undefined>(all);

  return useMemo(() => {
    const devices = Devices.sortPrioritisableDevices(
      hub?.prioritisableDevices ?? [],
      prioritisedDeviceLog,
    );
    const chips = getFilterLabels(devices, filterChips);
    // Falls back to "All" if a refetch has removed the last device of the selected kind.
    const chip = chips.find((present) => present === wantedChip) ?? all;
    const options = devices.filter((device) => isSelectedDeviceType(chip, device)).map(toOption);
    return { options, chips, chip, chooseChip };
  }, [hub, prioritisedDeviceLog, wantedChip]);
}
