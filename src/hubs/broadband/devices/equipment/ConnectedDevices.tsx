import { connectedDevices } from 'config/copy/homeWifi/devices';
import { DeviceList } from '../../network/cards';
import type { Device } from '../../network/model';
import { ListWrapper } from '../../network/views';

export const ConnectedDevices = ({ devices }: { devices: readonly Device[] }) => (
  <ListWrapper title={connectedDevices.heading}>
    <DeviceList devices={devices} />
  </ListWrapper>
);
