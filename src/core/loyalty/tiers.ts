import { capitalizeString } from 'helpers/text';

type Tier = 'silver' | 'gold' | 'platinum' | 'diamond';

export const tierNameFromTierCodeMap: Partial<Record<string, Tier>> = {
  100: 'silver',
  200: 'gold',
  300: 'platinum',
  400: 'diamond',
};

/** True for a tier name in the gateway's format, such as "Gold". */
export const isVipTierName = (value: unknown): value is Capitalize<Tier> =>
  Object.values(tierNameFromTierCodeMap).some((tier) => capitalizeString(tier) === value);
