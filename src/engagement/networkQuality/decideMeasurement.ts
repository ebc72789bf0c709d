import { type UmlautConfig, UmlautProductHoldingsType, UmlautStatus } from 'config/remote';

export type Eligibility = {
  /** True if the customer has consented and the operator has switched measuring on. */
  canEnableSDK: boolean;
  isUserInCohort: boolean;
};

type Holdings = { portfolio: Partial<Record<UmlautProductHoldingsType, boolean | null>> };

export const checkProductHoldingMatch = ({ productHoldings }: UmlautConfig, products?: Holdings) =>
  Object.values(UmlautProductHoldingsType).some(
    (type) => products?.portfolio[type] && productHoldings.includes(type),
  );

/** The first rule that holds wins. An unknown status never switches measuring on. */
export function decideMeasurement(now: Eligibility & { status?: UmlautStatus }) {
  if (!now.canEnableSDK || now.status === UmlautStatus.TERMINATED) return 'off';
  if (now.status === UmlautStatus.ACTIVE) return 'on';
  if (now.status === UmlautStatus.INACTIVE && now.isUserInCohort) return 'onAndAsk';
  return 'unchanged';
}
