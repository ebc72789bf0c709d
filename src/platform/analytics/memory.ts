import type { Analytics } from './port';

export const analytics: Analytics = {
  getExperienceCloudId: async () => '4711',
  getUrlVariables: async () => 'adobe_mc=MCMID%3D4711',
};
