import { analytics } from 'platform/analytics';

/** Returns the visitor's id for log entries. It is empty if the analytics service fails. */
export const getAdobeExperienceCloudId = () => analytics.getExperienceCloudId().catch(() => '');

/** Returns the visitor's id for the `adobe_mc` parameter of web pages, already URL-encoded. */
export const getAdobeMc = async () => (await analytics.getUrlVariables()).replace('adobe_mc=', '');

/** Returns the visitor's id for a header of gateway requests. */
export const getAdobeAmcvData = async () =>
  decodeURIComponent(await analytics.getUrlVariables()).replaceAll('=', '|');
