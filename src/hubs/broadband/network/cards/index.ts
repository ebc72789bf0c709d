export { DeviceCard } from './DeviceCard';
export { DeviceList } from './DeviceList';
export { ExtenderList } from './ExtenderList';
export { HubCard } from './HubCard';
export { ProfileCard } from './ProfileCard';
export { StatusDisclosureCard } from './StatusDisclosureCard';
