import { useQueryClient } from '@tanstack/react-query';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { useCorvNavigation } from '../opening';
import type { Tools } from './steps';

/** Returns the tools that are passed to each step of a change. */
export const useTools = (): Tools => ({
  queryClient: useQueryClient(),
  navigation: useCorvNavigation(),
  trackPress: useAnalytics().trackPress,
});
