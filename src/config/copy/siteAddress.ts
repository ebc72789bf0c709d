import { buildSettings } from 'platform/buildSettings';

/** Returns the address of a page on the operator's web site. */
export const siteAddress = (path: string) => `${buildSettings.ORVO_CONTENT_BASE_URL ?? ''}${path}`;
