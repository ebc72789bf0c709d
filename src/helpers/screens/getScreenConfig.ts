import { extractNameForAnalytics } from './contentKeys';
import type { ScreenEntry } from './registry';

type ScreenConfig = ScreenEntry &
  Required<Pick<ScreenEntry, 'analyticsKey' | 'cmsKey' | 'analyticsSections'>>;

/** A screen with the names that analytics and content know it by. */
export const getScreenConfig = (entry: ScreenEntry): ScreenConfig => ({
  cmsKey: entry.name,
  analyticsKey: extractNameForAnalytics(entry.name),
  ...entry,
  analyticsSections: { ...entry.analyticsSections },
});
