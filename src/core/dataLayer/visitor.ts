import { analytics } from 'platform/analytics';

// The analytics service's id for this visitor, in the formats that other services need.

/** For log entries. Empty if the analytics service fails. */
export const getAdobeExperienceCloudId = () => analytics.getExperienceCloudId().catch(() => '');

/** The value of the `adobe_mc` parameter, already URL-encoded. */
export const getAdobeMc = async () => (await analytics.getUrlVariables()).replace('adobe_mc=', '');

/** For a header of the gateway. */
export const getAdobeAmcvData = async () =>
  decodeURIComponent(await analytics.getUrlVariables()).replaceAll('=', '|');
