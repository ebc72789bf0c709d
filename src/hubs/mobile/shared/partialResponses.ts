type PlansResponse<Sim> = { mobile?: { plans?: readonly Sim[] | null } | null };

/**
 * Returns the SIMs of a response. Throws if they are missing, because an empty list would mean that
 * the customer has none.
 */
export function getPlans<Sim>({ mobile }: PlansResponse<Sim>) {
  if (!mobile?.plans) throw new Error('The response contains no list of SIMs');
  return mobile.plans;
}
