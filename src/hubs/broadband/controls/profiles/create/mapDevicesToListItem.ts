import type { Device } from 'hubs/broadband/network/model';

export const mapDevicesToListItem = (devices: readonly Device[]) =>
  devices.map(({ displayName, group, type, icon, reference }) => ({
    title: displayName,
    subtitle: group?.displayName ?? type,
    icon,
    itemId: reference,
  }));
