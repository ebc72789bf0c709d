import { ShowAll } from 'design/lists';
import type { ReactNode } from 'react';
import type { Device } from '../model';
import { DeviceCard } from './DeviceCard';
import { EmptyDeviceItem } from './EmptyDeviceItem';

type Props = {
  /** In display order. */
  devices?: readonly Device[];
  emptyListText?: string;
  emptyListItem?: ReactNode;
  showAllThreshold?: number;
  isPortForwardingScreen?: boolean;
};

/** Renders the first few devices, with a button that shows the others. */
export function DeviceList({
  devices = [],
  emptyListText,
  emptyListItem = <EmptyDeviceItem emptyListText={emptyListText} />,
  showAllThreshold = 3,
  isPortForwardingScreen = false,
}: Props) {
  if (devices.length === 0) return emptyListItem;
  return (
    <ShowAll threshold={showAllThreshold} testID="device-list">
      {devices.map((device) => (
        <DeviceCard
          key={device.reference}
          device={device}
          isPortForwardingScreen={isPortForwardingScreen}
        />
      ))}
    </ShowAll>
  );
}
