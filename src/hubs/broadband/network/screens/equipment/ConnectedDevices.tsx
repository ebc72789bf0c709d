import { connectedDevices } from 'config/copy/homeWifi/devices';
import type { Device } from '../../model';
import { DeviceList } from '../cards';
import { ListWrapper } from '../views';

export const ConnectedDevices = ({ devices }: { devices: readonly Device[] }) => (
  <ListWrapper title={connectedDevices.heading}>
    <DeviceList devices={devices} />
  </ListWrapper>
);
