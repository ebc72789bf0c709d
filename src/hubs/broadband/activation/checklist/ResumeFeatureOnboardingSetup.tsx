import { CmsModal } from 'content/frames';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { ScreenNames } from 'helpers/screens';
import { useEffect, useEffectEvent } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { useCorvNavigation } from '../../network/opening';
import { useAccessCheck } from '../useAccessCheck';
import { AllTasksDone } from './AllTasksDone';
import { OpenTasks } from './OpenTasks';
import { useRefreshOnReturn } from './useRefreshOnReturn';
import { useSetUpProgress } from './useSetUpProgress';

/** Lists the remaining set-up tasks, for customers who left the first set-up early. */
export function ResumeFeatureOnboardingSetup() {
  const { close } = useCorvNavigation();
  const { hasWifiPack } = useCorvane();
  const admission = useAccessCheck(hasWifiPack, close);
  const { done, progress, isComplete, isLoading: isFirstLoad } = useSetUpProgress();
  const { isFresh, isRefreshing } = useRefreshOnReturn();

  const isLoading = hasWifiPack ? isRefreshing || isFirstLoad : admission.isLoading;

  // The screen's analytics name changes with the progress. It is tracked here, because the modal
  // would keep reporting the initial name.
  const name = `corv-resume-onboarding-${isComplete ? 'success' : progress.current}`;
  const track = useEffectEvent(useAnalytics().trackScreen);
  const isSeen = hasWifiPack && isFresh && !isLoading;
  useEffect(() => {
    if (isSeen) track(name);
  }, [isSeen, name]);

  return (
    <CmsModal
      {...admission}
      cmsKey={ScreenNames.CORV_RESUME_FEATURE_ONBOARDING_SET_UP}
      isLoading={isLoading}
    >
      {isComplete ? <AllTasksDone /> : <OpenTasks done={done} />}
    </CmsModal>
  );
}
