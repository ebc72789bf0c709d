import { KovaEnvironmentVariables } from 'config/settings';
import { type LocationKey, locationNames } from './locationNames';

const prefix = KovaEnvironmentVariables.getValue('ORVO_CONTENT_ENV') === 'production' ? '' : 'dev.';

/** The names of all locations in this build's environment. */
export const adobeTargetLocations = Object.fromEntries(
  Object.entries(locationNames).map(([key, name]) => [key, prefix + name]),
) as Record<LocationKey, string>;

export const getAdobeTargetLocations = () => Object.values(adobeTargetLocations);
