import { isVipTierName } from 'core/loyalty';

/** Returns the gradient for a tier name in title case. */
export const getTierGradient = (tierName?: string) =>
  isVipTierName(tierName) ? (`vip${tierName}Gradient` as const) : undefined;
