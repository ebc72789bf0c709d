import { getLoadState } from 'core/loading/getLoadState';
import { useTrackedVIPStatus, vipRegisteredStatusSelector } from 'core/loyalty';
import { useAppSelector } from 'core/store';
import { useEffect, useMemo, useState } from 'react';
import { generateWebUrl, type LinkFacts } from './stretchLink';
import { useStretchRewardsMapper } from './useStretchRewardsMapper';

type Built = { facts: LinkFacts; url?: string; hasFailed?: boolean };

/** Returns the link to the partner's website. `url` is empty until the link has been created. */
export function useStretchRewardsUrl(category = 'filter', promoId?: string) {
  const mapper = useStretchRewardsMapper();
  const status = useTrackedVIPStatus(vipRegisteredStatusSelector);
  const partyId = useAppSelector(({ auth }) => auth.tokens?.partyID);
  const trackingId = useAppSelector(({ auth }) => auth.tokens?.profile?.tracking_id);

  const mappings = mapper.data?.mappings;
  const hasStatus = !!status.data;
  const tierCode = status.data?.code;
  const facts = useMemo(
    () =>
      mappings && hasStatus && partyId
        ? { mappings, category, partyId, tierCode, promoId, trackingId }
        : undefined,
    [mappings, hasStatus, category, partyId, tierCode, promoId, trackingId],
  );

  const [latest, setLatest] = useState<Built>();
  const built = latest?.facts === facts ? latest : undefined;
  const isToBuild = !!facts && !built;

  useEffect(() => {
    if (!facts || !isToBuild) return;
    let isCurrent = true;
    generateWebUrl(facts).then(
      (url) => isCurrent && setLatest({ facts, url }),
      () => isCurrent && setLatest({ facts, hasFailed: true }),
    );
    return () => {
      isCurrent = false;
    };
  }, [facts, isToBuild]);

  const queries = [mapper, status];
  const failed = queries.filter((query) => getLoadState(query).isError);

  function retry() {
    for (const query of failed) query.refetch();
    setLatest(undefined);
  }

  return {
    url: built?.url ?? '',
    isLoading: isToBuild || queries.some((query) => getLoadState(query).isLoading),
    /** Defined only after a failure. */
    retry: failed.length > 0 || built?.hasFailed ? retry : undefined,
  };
}
