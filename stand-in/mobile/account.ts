import type {
  MobileDevicePrimaryStatus,
  MobilePrimaryStatus,
  MobileStashpotActivityType,
} from 'core/gateway/schema';

// Data is counted in gigabytes throughout.

/** A plastic card, an eSIM that the app can install, or one that is activated on the site. */
type SimKind = 'card' | 'seamlessESim' | 'eSim';

export type Sim = {
  id: string;
  name?: string;
  number: string;
  status: MobilePrimaryStatus;
  kind: SimKind;
  allowance: number | 'unlimited';
  /** This month, from the Stashpot. */
  rolledIn: number;
  used: number;
  isRoaming?: boolean;
  timesReplaced?: number;
  /** For the QR code of its present eSIM. */
  timesAskedForCode?: number;
};

export type Handset = {
  id: string;
  manufacturer: string;
  model: string;
  colour: string;
  status: MobileDevicePrimaryStatus;
  /** Of the 24 that pay for it. After a year it may be swapped. */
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
  /** Oldest first. What they add up to is what has been saved. */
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

export const mobileAccount = (held: Partial<MobileAccount> = {}): MobileAccount => ({
  sims: [],
  handsets: [],
  stashpot: [],
  ...held,
});

export const canBeSwapped = ({ status, paymentsMade, isBeingSwapped }: Handset) =>
  status === 'IS_ACTIVE' && paymentsMade >= 12 && !isBeingSwapped;

/** As the gateway words it: "12.5GB", and "640MB" below one gigabyte. */
export const wordAmount = (gigabytes: number) =>
  gigabytes < 1 ? `${Math.round(gigabytes * 1000)}MB` : `${Number(gigabytes.toFixed(2))}GB`;
