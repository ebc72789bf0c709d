import type { VipStatusQuery } from 'core/operations/vipStatus.generated';
import { PartiesCollection } from './PartiesCollection';

/** A customer can have several parties. Only the first one is used. */
const getLoyalty = ({ me }: VipStatusQuery) => me?.parties?.[0]?.customerLoyalty;

export function vipTierSelector(data: VipStatusQuery) {
  const { code, name, description } = getLoyalty(data)?.tenure?.tier ?? {};
  return { code, name, description };
}

export const vipETagSelector = (data: VipStatusQuery) => ({ eTag: getLoyalty(data)?.eTag });

export const vipRegisteredStatusSelector = (data: VipStatusQuery) => ({
  status: getLoyalty(data)?.registered?.status,
  code: vipTierSelector(data).code,
});

export const vipPartySelector = (data: VipStatusQuery) => getLoyalty(data)?.tenure ?? null;

export const vipPartiesSelector = ({ me }: VipStatusQuery) => new PartiesCollection(me?.parties);
