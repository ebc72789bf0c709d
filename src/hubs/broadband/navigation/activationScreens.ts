// All screens load as one bundle. The customer changes networks between these steps, so a later
// step might not be able to load its own script.

export { ActivatedScreen } from '../activation/activated/ActivatedScreen';
export { ConnectMoreDevicesScreen } from '../activation/connectDevice/ConnectMoreDevicesScreen';
export { ActivateAdvancedSecurity } from '../activation/firstSteps/ActivateAdvancedSecurity';
export { ConnectDeviceWifiDetailsScreen } from '../activation/firstSteps/ConnectDeviceWifiDetailsScreen';
export { EnableNotificationsScreen } from '../activation/firstSteps/EnableNotificationsScreen';
export { ProfilesOnboardingScreen } from '../activation/firstSteps/ProfilesOnboardingScreen';
export { ConfirmDeviceConnectionScreen } from '../activation/joining/ConfirmDeviceConnectionScreen';
export { DeviceConnectionErrorScreen } from '../activation/joining/DeviceConnectionErrorScreen';
export { RetryDeviceConnectionScreen } from '../activation/joining/RetryDeviceConnectionScreen';
export { ActivationHandler } from '../activation/waiting/ActivationHandler';
export { ActivationHelpScreen } from '../activation/waiting/ActivationHelpScreen';
export { FirmwareUpdateHelpScreen } from '../activation/waiting/FirmwareUpdateHelpScreen';
