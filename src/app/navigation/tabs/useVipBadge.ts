import { KovaRemoteConfig } from 'config/remote';
import { useAppDispatch, useAppSelector } from 'core/store';
import { DismissableNamespace, dismissItem, removeNamespace, uiSelector } from 'core/store/uiSlice';
import { useEffect, useEffectEvent } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { ExperimentNames } from 'telemetry/experiments/ExperimentNames';
import { useExperiment } from 'telemetry/experiments/useExperiment';

const namespace = DismissableNamespace.BADGE_NOTIFICATIONS;
const badge = { namespace, id: 'vipTab' };

/** Draws the eye to the VIP tab until it has been opened once. */
export function useVipBadge() {
  const dispatch = useAppDispatch();
  const { trackAepExperiments } = useAnalytics();
  const name = ExperimentNames.ENABLE_VIP_TAB_BAR_BADGE;
  const experiment = useExperiment(name, { enableAepExperimentQueue: false });
  // Undefined until the decision is known.
  const isOn = KovaRemoteConfig.FEATURE_FLAG_SHOW_VIP_TAB_BAR_BADGE && experiment?.isDecisionOn;
  const isDismissed = useAppSelector((state) => uiSelector(state).isDismissed(namespace, badge.id));

  const trackOnce = useEffectEvent(() =>
    trackAepExperiments([{ name, decision: experiment?.decision ?? '' }]),
  );
  useEffect(() => trackOnce(), []);

  // Switched on again, the badge shows again.
  useEffect(() => {
    if (isDismissed && isOn === false) dispatch(removeNamespace({ namespace }));
  }, [dispatch, isDismissed, isOn]);

  const isShown = isOn === true && !isDismissed;
  return { isShown, dismiss: () => isShown && dispatch(dismissItem(badge)) };
}
