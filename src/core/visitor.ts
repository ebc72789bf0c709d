import { analytics } from 'platform/analytics';

// Who the analytics service takes this visitor for, in the forms that others are handed.

/** For log entries: empty when the service does not answer. */
export const getAdobeExperienceCloudId = () => analytics.getExperienceCloudId().catch(() => '');

/** The value of the parameter `adobe_mc`, already encoded. */
export const getAdobeMc = async () => (await analytics.getUrlVariables()).replace('adobe_mc=', '');

/** For the gateway's header. */
export const getAdobeAmcvData = async () =>
  decodeURIComponent(await analytics.getUrlVariables()).replaceAll('=', '|');
