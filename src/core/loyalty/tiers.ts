import { capitalizeString } from 'helpers/text';

type Tier = 'silver' | 'gold' | 'platinum' | 'diamond';

export const tierNameFromTierCodeMap: Partial<Record<string, Tier>> = {
  100: 'silver',
  200: 'gold',
  300: 'platinum',
  400: 'diamond',
};

/** Whether it is a tier as the gateway writes it: "Gold". */
export const isVipTierName = (value: unknown): value is Capitalize<Tier> =>
  Object.values(tierNameFromTierCodeMap).some((tier) => capitalizeString(tier) === value);
