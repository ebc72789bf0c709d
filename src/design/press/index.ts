export { AnalyticsSectionProvider, useSectionCtx } from './AnalyticsSectionProvider';
export { DataRefetchProvider, useDataRefetchCtx } from './DataRefetchProvider';
export { onPressWithAnalytics } from './onPressWithAnalytics';
export { PressableWithAnalytics, type PressableWithAnalyticsProps } from './PressableWithAnalytics';
export { toAria } from './toAria';
export { useLocationName } from './useLocationName';
