import { KovaEnvironmentVariables } from 'config/settings';
import { device } from 'platform/device';

const read = (name: string) => KovaEnvironmentVariables.getValue(`SOURCEPOINT_${name}`) ?? '';

export function getSourcepointConfig() {
  const platform = device.os === 'ios' ? 'IOS' : 'ANDROID';
  return {
    accountId: Number.parseInt(read('ACCOUNT_ID'), 10),
    propertyId: Number.parseInt(read(`PROPERTY_ID_${platform}`), 10),
    propertyName: read(`PROPERTY_NAME_${platform}`),
    gdprPMId: read(`GDPR_PM_ID_${platform}`),
  };
}
