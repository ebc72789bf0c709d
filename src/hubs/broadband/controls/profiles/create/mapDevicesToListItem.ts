import type { Device } from 'hubs/broadband/network/model';

export const mapDevicesToListItem = (devices: readonly Device[]) =>
  devices.map(({ displayName, group, typeName, icon, reference }) => ({
    title: displayName,
    subtitle: group?.displayName ?? typeName,
    icon,
    itemId: reference,
  }));
