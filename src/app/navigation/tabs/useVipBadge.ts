import { useRemoteSetting } from 'config/remote';
import { useAppDispatch, useAppSelector } from 'core/store';
import { DismissableNamespace, dismissItem, removeNamespace, uiSelector } from 'core/store/uiSlice';
import { useEffect } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { ExperimentNames } from 'telemetry/experiments/ExperimentNames';
import { useExperiment } from 'telemetry/experiments/useExperiment';

const namespace = DismissableNamespace.BADGE_NOTIFICATIONS;
const badge = { namespace, id: 'vipTab' };

/** Shows a badge on the VIP tab until the customer opens that tab. */
export function useVipBadge() {
  const dispatch = useAppDispatch();
  const { trackAepExperiments } = useAnalytics();
  const name = ExperimentNames.ENABLE_VIP_TAB_BAR_BADGE;
  const experiment = useExperiment(name, { enableAepExperimentQueue: false });
  const isSwitchedOn = useRemoteSetting('FEATURE_FLAG_SHOW_VIP_TAB_BAR_BADGE');
  // Undefined until the experiment's decision is known.
  const isOn = isSwitchedOn && experiment?.isDecisionOn;
  const isDismissed = useAppSelector((state) => uiSelector(state).isDismissed(namespace, badge.id));

  const isReported = experiment?.canTrackExperiment && !experiment.isRemotelyDisabled;
  const decision = isReported ? experiment.decision : undefined;
  useEffect(() => {
    if (decision) trackAepExperiments([{ name, decision }]);
  }, [trackAepExperiments, decision]);

  // When the badge is switched off, reset the dismissal. The badge then appears again if it is
  // switched back on.
  useEffect(() => {
    if (isDismissed && isOn === false) dispatch(removeNamespace({ namespace }));
  }, [dispatch, isDismissed, isOn]);

  const isShown = isOn === true && !isDismissed;
  return { isShown, dismiss: () => isShown && dispatch(dismissItem(badge)) };
}
