import type { CustomerLoyalty } from 'core/gateway/schema';
import { inDays } from '../personas/dates';

export type Membership = {
  /** How long they have been a customer. */
  years: number;
  hasJoined: boolean;
  /** Why they can currently neither join nor claim rewards. */
  barredBy?: { code: string; reason: string };
};

const silver = { code: '100', name: 'Silver', description: 'Up to 3 years with us', from: 0 };
const tiers = [
  silver,
  { code: '200', name: 'Gold', description: '3 to 8 years with us', from: 3 },
  { code: '300', name: 'Platinum', description: '8 to 15 years with us', from: 8 },
  { code: '400', name: 'Diamond', description: 'More than 15 years with us', from: 15 },
];

export const mayClaim = (membership?: Membership) =>
  !!membership?.hasJoined && !membership.barredBy;

/** Returns the programme's record of a customer. Only members have a tier. */
export function describeMembership({ years, hasJoined, barredBy }: Membership): CustomerLoyalty {
  const verdict = { eligible: !barredBy, ...barredBy };
  return {
    eTag: hasJoined ? 'version-2' : 'version-1',
    registered: { status: hasJoined, changedDate: hasJoined ? inDays(-90) : null },
    tenure: {
      tier: hasJoined ? (tiers.findLast(({ from }) => years >= from) ?? silver) : null,
      duration: { years, months: 4, days: 12 },
    },
    eligibility: {
      register: verdict,
      redeem: hasJoined
        ? verdict
        : { eligible: false, code: 'NOT_JOINED', reason: 'Not a member yet' },
    },
  };
}
