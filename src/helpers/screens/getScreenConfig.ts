import { extractNameForAnalytics } from './contentKeys';
import type { ScreenEntry } from './registry';

type ScreenConfig = ScreenEntry &
  Required<Pick<ScreenEntry, 'analyticsKey' | 'cmsKey' | 'analyticsSections'>>;

/** Returns a screen's entry with its names for analytics and content. */
export const getScreenConfig = (entry: ScreenEntry): ScreenConfig => ({
  cmsKey: entry.name,
  analyticsKey: extractNameForAnalytics(entry.name),
  ...entry,
  analyticsSections: { ...entry.analyticsSections },
});
