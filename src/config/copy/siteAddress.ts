import { buildSettings } from 'platform/buildSettings';

/** A page of the operator's web site. */
export const siteAddress = (path: string) => `${buildSettings.ORVO_CONTENT_BASE_URL ?? ''}${path}`;
