import type { CorvActivatedQuery } from 'core/operations/homeWifi/corvActivated.generated';

export const selectActivationState = ({ broadband }: CorvActivatedQuery) => ({
  corvAccountActivated: broadband?.isHubActivated === true,
  hubFirmwareSupported:
    broadband?.wirelessInternetHub?.hardwareDetails?.isFirmwareSupported === true,
  entitlements: broadband?.entitlements ?? [],
});
