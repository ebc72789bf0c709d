import { home } from 'config/copy/home';
import { useAppDispatch, useAppSelector } from 'core/store';
import { DismissableNamespace, removeExpiredFromNamespace, uiSelector } from 'core/store/uiSlice';
import { useEffect, useRef } from 'react';
import { ExperimentAudiences, ExperimentNames } from 'telemetry/experiments/ExperimentNames';
import { useExperiment } from 'telemetry/experiments/useExperiment';
import { useExperimentWithAudience } from 'telemetry/experiments/useExperimentWithAudience';
import {
  CANCELLED_MANDATE_TILE_ID,
  FAILED_PAYMENT_TILE_ID,
  UNREAD_MESSAGES_TILE_ID,
} from '../highlights';
import type { CustomerGuidanceProps } from '../tiles';

export const railNamespace = DismissableNamespace.CUSTOMER_GUIDANCE_CAROUSEL;

const texts = home.carousels;

/** The updates as the rail shows them: in the experiments' words, and without the dismissed. */
export function useShownUpdates(items: readonly CustomerGuidanceProps[], hasLoaded: boolean) {
  const dismissed = useAppSelector((state) =>
    uiSelector(state).getDismissedByNamespace(railNamespace),
  );
  const serviceChecker = useExperiment(ExperimentNames.SHOW_SERVICE_CHECKER_CUSTOMER_GUIDANCE_TILE);
  const { reword, isLoading } = useRewording(items);
  useExpiredDismissals(items, hasLoaded);

  const offered = items
    .filter((item) => item.analyticsElement !== 'service-checker' || serviceChecker?.isDecisionOn)
    .map((item) => ({ ...item, ...reword(item), id: item.analyticsElement }));

  return { offered, shown: offered.filter(({ id }) => !dismissed.includes(id)), isLoading };
}

function useRewording(items: readonly CustomerGuidanceProps[]) {
  const holds = (kind: string) => items.some(({ id }) => id === kind);
  const noPayment = useExperimentWithAudience({
    name: ExperimentNames.SHOW_NO_PAYMENTS_TILE_V2,
    audience: ExperimentAudiences.CANCELLED_MANDATE_ACTION,
    enabled: holds(CANCELLED_MANDATE_TILE_ID),
  });
  const message = useExperimentWithAudience({
    name: ExperimentNames.SHOW_MY_MESSAGE_TILE_V2,
    audience: ExperimentAudiences.HAS_UNREAD_MESSAGES,
    enabled: holds(UNREAD_MESSAGES_TILE_ID),
  });
  const missedPayment = useExperimentWithAudience({
    name: ExperimentNames.ENABLE_MISSED_PAYMENT_IN_EXPERIENCE_TRACKER_V2,
    audience: ExperimentAudiences.MISSED_PAYMENT_CUSTOMER,
  });

  const wordings = [
    [CANCELLED_MANDATE_TILE_ID, noPayment, texts.noPaymentTile],
    [UNREAD_MESSAGES_TILE_ID, message, { heading: texts.newMessageTile }],
    [FAILED_PAYMENT_TILE_ID, missedPayment, { description: texts.missedPaymentTileDescription }],
  ] as const;

  return {
    reword: ({ id }: CustomerGuidanceProps) =>
      wordings.find(([kind, { isDecisionOn }]) => kind === id && isDecisionOn)?.[2],
    isLoading: noPayment.isLoading || message.isLoading,
  };
}

/** Forgets, once, the dismissals of updates that are no longer offered. */
function useExpiredDismissals(items: readonly CustomerGuidanceProps[], hasLoaded: boolean) {
  const dispatch = useAppDispatch();
  const isDone = useRef(false);

  useEffect(() => {
    // A list that is short for want of an answer would bring the dismissed ones back.
    if (!hasLoaded || isDone.current) return;
    isDone.current = true;
    const ids = items.map(({ analyticsElement }) => analyticsElement);
    dispatch(removeExpiredFromNamespace({ namespace: railNamespace, ids }));
  }, [items, hasLoaded, dispatch]);
}
