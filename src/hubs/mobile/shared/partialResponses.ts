type PlansResponse<Sim> = { mobile?: { plans?: readonly Sim[] | null } | null };

/**
 * Returns the SIMs of a response. Throws if they are missing, because an empty list would mean that
 * the customer has none.
 */
export function getPlans<Sim>({ mobile }: PlansResponse<Sim>) {
  if (!mobile?.plans) throw new Error('The response contains no list of SIMs');
  return mobile.plans;
}

/**
 * For `refetchOnMount`: refetches a partial response even if it is not stale. Partial responses are
 * cached like complete ones. Without the refetch, the error would still be there after the restart
 * that the error page suggests.
 */
export const refetchPartialResponse = ({ state }: { state: { data?: PlansResponse<unknown> } }) =>
  state.data?.mobile?.plans ? true : 'always';
