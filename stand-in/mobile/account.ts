import type {
  MobileDevicePrimaryStatus,
  MobilePrimaryStatus,
  MobileStashpotActivityType,
} from 'core/gateway/schema';

// All amounts of data are in gigabytes.

/**
 * A plastic card, an eSIM that the app can install, or an eSIM that is activated on the operator's
 * site.
 */
type SimKind = 'card' | 'seamlessESim' | 'eSim';

export type Sim = {
  id: string;
  name?: string;
  number: string;
  status: MobilePrimaryStatus;
  kind: SimKind;
  allowance: number | 'unlimited';
  /** Data added from the Stashpot this month. */
  rolledIn: number;
  used: number;
  isRoaming?: boolean;
  timesReplaced?: number;
  /** How many times the QR code of the current eSIM was requested. */
  timesAskedForCode?: number;
};

export type Handset = {
  id: string;
  manufacturer: string;
  model: string;
  colour: string;
  status: MobileDevicePrimaryStatus;
  /**
   * How many of the 24 monthly payments have been made. After 12 payments, the handset can be
   * swapped.
   */
  paymentsMade: number;
  monthly: number;
  isBeingSwapped?: boolean;
};

export type Transaction = {
  simId?: string;
  /** Such as "2026-03-30". */
  day: string;
  type: MobileStashpotActivityType;
  amount: number;
};

export type MobileAccount = {
  sims: Sim[];
  handsets: Handset[];
  /** Oldest first. The balance is the sum of the amounts. */
  stashpot: Transaction[];
};

export const sim = (
  id: string,
  number: string,
  allowance: Sim['allowance'],
  details: Partial<Sim> = {},
): Sim => ({
  id,
  number,
  allowance,
  status: 'IS_ACTIVE',
  kind: 'card',
  rolledIn: 0,
  used: 0,
  ...details,
});

export const canBeSwapped = ({ status, paymentsMade, isBeingSwapped }: Handset) =>
  status === 'IS_ACTIVE' && paymentsMade >= 12 && !isBeingSwapped;

/** Formats an amount as the gateway does: "12.5GB", and "640MB" below one gigabyte. */
export const wordAmount = (gigabytes: number) =>
  gigabytes < 1 ? `${Math.round(gigabytes * 1000)}MB` : `${Number(gigabytes.toFixed(2))}GB`;
