type Answer<Sim> = { mobile?: { plans?: readonly Sim[] | null } | null };

/** SIMs that could not be read are a failure: they would pass for having none. */
export function getPlans<Sim>({ mobile }: Answer<Sim>) {
  if (!mobile?.plans) throw new Error('The SIMs could not be read');
  return mobile.plans;
}

/** Half an answer is stored like a whole one, and would outlast the restart that we suggest. */
export const askAgainAfterHalf = ({ state }: { state: { data?: Answer<unknown> } }) =>
  state.data?.mobile?.plans ? true : 'always';
