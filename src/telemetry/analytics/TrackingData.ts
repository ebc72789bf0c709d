import { KovaEnvironmentVariables } from 'config/settings';
import { device } from 'platform/device';

export const LoginType = { LOGGED_IN: 'logged_in', LOGGED_OUT: 'logged_out' } as const;
export type LoginType = (typeof LoginType)[keyof typeof LoginType];

export const Territory = { ROI: 'roi', GB: 'gb' } as const;
export type Territory = (typeof Territory)[keyof typeof Territory];

type Visit = {
  hubName: string;
  screenName: string;
  /** The previous page. */
  breadcrumb0: string;
  /** The current page. */
  breadcrumb1: string;
  connectionType: string;
  connected: string;
  loginType: LoginType;
  customerId: string;
  territory: Territory | '';
};

const newVisit: Visit = {
  hubName: '',
  screenName: '',
  breadcrumb0: '',
  breadcrumb1: '',
  connectionType: '',
  connected: '',
  loginType: LoginType.LOGGED_OUT,
  customerId: '',
  territory: '',
};

const fields = {
  veDezoZazV3: 'true',
  ...newVisit,
  appBuildNumber: device.buildNumber,
  appVersion: device.version,
  operatingSystem: `${device.brand} ${device.model}`,
  operatingSystemVersion: device.systemVersion,
  environment: KovaEnvironmentVariables.getValue('ORVO_CONTENT_KOVA_V2_ENV') ?? '',
};

export type TrackingFields = typeof fields;

// `reset` is on the prototype, so that copies of the tracking data only contain its fields.
const operations: { reset(): void } = Object.create({
  reset: () => Object.assign(TrackingData, newVisit),
});

/**
 * The current page and customer. This object is updated in place, so copy it to keep the current
 * values.
 */
export const TrackingData: TrackingFields & typeof operations = Object.assign(operations, fields);

export function updateTrackingData(accessToken?: string, trackingId?: string) {
  TrackingData.loginType = accessToken ? LoginType.LOGGED_IN : LoginType.LOGGED_OUT;
  TrackingData.customerId = trackingId ?? '';
}
