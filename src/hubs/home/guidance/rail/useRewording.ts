import { home } from 'config/copy/home';
import { useMemo } from 'react';
import { ExperimentAudiences, ExperimentNames } from 'telemetry/experiments/ExperimentNames';
import { useExperimentWithAudience } from 'telemetry/experiments/useExperimentWithAudience';
import {
  CANCELLED_MANDATE_TILE_ID,
  FAILED_PAYMENT_TILE_ID,
  UNREAD_MESSAGES_TILE_ID,
} from '../highlights';
import type { CustomerGuidanceProps } from '../tiles';

const texts = home.carousels;

/**
 * Returns the updates with the wording that experiments are testing. Returns no updates while the
 * experiments are loading.
 */
export function useRewording(items: readonly CustomerGuidanceProps[], enabled: boolean) {
  const hasKind = (kind: string) => enabled && items.some(({ id }) => id === kind);
  const noPayment = useExperimentWithAudience({
    name: ExperimentNames.SHOW_NO_PAYMENTS_TILE_V2,
    audience: ExperimentAudiences.CANCELLED_MANDATE_ACTION,
    enabled: hasKind(CANCELLED_MANDATE_TILE_ID),
  });
  const message = useExperimentWithAudience({
    name: ExperimentNames.SHOW_MY_MESSAGE_TILE_V2,
    audience: ExperimentAudiences.HAS_UNREAD_MESSAGES,
    enabled: hasKind(UNREAD_MESSAGES_TILE_ID),
  });
  const missedPayment = useExperimentWithAudience({
    name: ExperimentNames.ENABLE_MISSED_PAYMENT_IN_EXPERIENCE_TRACKER_V2,
    audience: ExperimentAudiences.MISSED_PAYMENT_CUSTOMER,
    enabled,
  });

  const isLoading = noPayment.isLoading || message.isLoading;
  const reworded = useMemo(() => {
    const wordings = new Map<string | undefined, Partial<CustomerGuidanceProps> | false>([
      [CANCELLED_MANDATE_TILE_ID, noPayment.isDecisionOn && texts.noPaymentTile],
      [UNREAD_MESSAGES_TILE_ID, message.isDecisionOn && { heading: texts.newMessageTile }],
      [
        FAILED_PAYMENT_TILE_ID,
        missedPayment.isDecisionOn && { description: texts.missedPaymentTileDescription },
      ],
    ]);
    return isLoading ? [] : items.map((item) => ({ ...item, ...wordings.get(item.id) }));
  }, [items, isLoading, noPayment.isDecisionOn, message.isDecisionOn, missedPayment.isDecisionOn]);

  return { reworded, isLoading };
}
