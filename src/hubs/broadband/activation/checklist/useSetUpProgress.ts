import { useCorvane } from 'core/homeWifi/useCorvane';
import { getLoadState } from 'core/loading/getLoadState';
import { useCorvAdvancedSecurityQuery } from 'core/operations/homeWifi/corvAdvancedSecurity.generated';
import { selectAdvancedSecurity } from '../../network/model/AdvancedSecurity';
import { useCorvContext } from '../../network/provider';

/** Returns which set-up tasks are done. A task counts as open until its data has loaded. */
export function useSetUpProgress() {
  const { isCorvaneCustomer, isHubReady } = useCorvane();
  const { hub, profiles, corvQuery } = useCorvContext();
  const security = useCorvAdvancedSecurityQuery(
    {},
    { enabled: isCorvaneCustomer && isHubReady, select: selectAdvancedSecurity },
  );

  const done = {
    activate: true,
    connect: (hub?.uniqueDeviceTypeCount ?? 0) > 1,
    advance: security.data?.isSecurityEnabled ?? false,
    parentalControls: profiles.length > 0,
  };
  const tasks = Object.values(done);
  const progress = { current: tasks.filter(Boolean).length, maximum: tasks.length };

  return {
    done,
    progress,
    isComplete: progress.current === progress.maximum,
    /** True only for the first request of each query, so that a retry does not hide the tasks. */
    isLoading: [corvQuery, security].some(
      (query) => query.isEnabled && getLoadState(query).isFirstLoad,
    ),
  };
}

export type TasksDone = ReturnType<typeof useSetUpProgress>['done'];
