import { isVipTierName } from 'core/loyalty';

/** The colours of a tier, by its name in title case. */
export const getTierGradient = (tierName?: string) =>
  isVipTierName(tierName) ? (`vip${tierName}Gradient` as const) : undefined;
