import { useQueryClient } from '@tanstack/react-query';
import { CmsModal } from 'content/frames';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { ScreenNames } from 'helpers/screens';
import { useEffect, useEffectEvent } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { useCorvNavigation } from '../../network/opening';
import { usePlatformAnswer } from '../../network/provider';
import { askPlatformAgain } from '../../network/provider/platformKeys';
import { AllTasksDone } from './AllTasksDone';
import { OpenTasks } from './OpenTasks';
import { useRefreshOnReturn } from './useRefreshOnReturn';
import { useSetUpProgress } from './useSetUpProgress';

/** What is left to set up, for a customer who has left the first steps early. */
export function ResumeFeatureOnboardingSetup() {
  const { close } = useCorvNavigation();
  const { hasWifiPack } = useCorvane();
  const platform = usePlatformAnswer();
  const { done, progress, isComplete, queries } = useSetUpProgress();
  const { isFresh, isRefreshing } = useRefreshOnReturn();
  const queryClient = useQueryClient();

  // Every task needs the pack. Until the platform has answered, nobody seems to have it.
  const isNotEntitled = !hasWifiPack && platform === 'known';
  const isError = !hasWifiPack && platform === 'failed';
  const isAsking = queries.some((query) => query.isFetching || (query.isPending && query.isPaused));
  const isLoading = hasWifiPack ? isRefreshing || isAsking : !isError;

  const leave = useEffectEvent(close);
  useEffect(() => {
    if (isNotEntitled) leave();
  }, [isNotEntitled]);

  // The frame would keep the name that the screen had at first.
  const name = `corv-resume-onboarding-${isComplete ? 'success' : progress.current}`;
  const track = useEffectEvent(useAnalytics().trackScreen);
  const isSeen = isFresh && !isLoading && !isError;
  useEffect(() => {
    if (isSeen) track(name);
  }, [isSeen, name]);

  return (
    <CmsModal
      cmsKey={ScreenNames.CORV_RESUME_FEATURE_ONBOARDING_SET_UP}
      isLoading={isLoading}
      isError={isError}
      retry={() => askPlatformAgain(queryClient)}
    >
      {isComplete ? <AllTasksDone /> : <OpenTasks done={done} />}
    </CmsModal>
  );
}
