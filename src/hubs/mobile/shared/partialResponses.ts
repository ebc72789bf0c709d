import { isDefined } from 'helpers/values';

type PlansResponse<Sim> = { mobile?: { plans?: readonly Sim[] | null } | null };

/**
 * Returns the SIMs of a response. Undefined if none of them could be read, because an empty list
 * would mean that the customer has none.
 */
export function findPlans<Sim>({ mobile }: PlansResponse<Sim>) {
  const plans = mobile?.plans?.filter(isDefined);
  return plans?.length || mobile?.plans?.length === 0 ? plans : undefined;
}

/** Like `findPlans`, but throws instead, so that the query fails. */
export function getPlans<Sim>(response: PlansResponse<Sim>) {
  const plans = findPlans(response);
  if (!plans) throw new Error('The response contains no list of SIMs');
  return plans;
}
