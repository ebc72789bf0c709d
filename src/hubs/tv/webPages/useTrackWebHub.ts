import { hubs, screens } from 'helpers/analyticsKeys';
import { useHubReport } from 'telemetry/analytics/useHubReport';

export const useTrackWebHub = (url?: string) =>
  useHubReport(hubs.tv, screens.main, !!url && { url }, url);
