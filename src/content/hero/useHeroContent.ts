import type { Customer, Portfolio } from 'core/customer';
import { useMemo, useState } from 'react';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import { useTarget } from 'telemetry/personalisation/useTarget';
import { withLumiraMedia } from './contentHeader';
import { chooseHeroKey, chooseLumiraMediaKey, type HeroLocation } from './heroKeys';
import { useKOVAV2ContentStackContentHeader, useKovaV2CSMedia } from './heroQueries';

export type HeroOptions = {
  location?: HeroLocation;
  /** True if the customer has consented to personalisation. */
  adobeTargetConsent?: boolean;
};

type Facts = HeroOptions & {
  customer?: Customer;
  userProducts?: { portfolio: Portfolio };
  areProductsFetched: boolean;
  userHasPreactiveLumira: boolean;
};

/** False while a failed query is retried, because the page would jump at each retry. */
const isFirstLoad = ({ isPending, isFetched }: Record<'isPending' | 'isFetched', boolean>) =>
  isPending && !isFetched;

/**
 * Chooses and loads the content header of a hub, as soon as the customer's products have loaded.
 */
export function useHeroContent({
  location = 'homeScreen',
  adobeTargetConsent,
  customer,
  userProducts,
  areProductsFetched,
  userHasPreactiveLumira,
}: Facts) {
  const { getIndividualTargetData } = useTarget();
  const personalKey = adobeTargetConsent
    ? getIndividualTargetData(adobeTargetLocations[`${location}Hero`])?.content
    : undefined;
  const isROI = customer?.isROI;
  const kovaV2HeroKey = chooseHeroKey({ location, isROI, personalKey, userHasPreactiveLumira });

  const colour = userProducts?.portfolio.products.lumira?.colour;
  const mediaKey = userHasPreactiveLumira ? chooseLumiraMediaKey(colour) : '';
  const media = useKovaV2CSMedia(mediaKey, { enabled: userHasPreactiveLumira });
  const header = useKOVAV2ContentStackContentHeader(kovaV2HeroKey, { enabled: areProductsFetched });

  const latest = useMemo(() => {
    if (!userHasPreactiveLumira) return header.data;
    return header.data && media.data && withLumiraMedia(header.data, media.data);
  }, [userHasPreactiveLumira, header.data, media.data]);

  // Keep showing the previous hero until the next one has loaded completely.
  const [shown, setShown] = useState(latest);
  if (latest && latest !== shown) setShown(latest);

  return {
    data: latest ?? shown ?? undefined,
    isLoading: isFirstLoad(header) || (userHasPreactiveLumira && isFirstLoad(media)),
    kovaV2HeroKey,
    refetch: () => Promise.all([userHasPreactiveLumira && media.refetch(), header.refetch()]),
  };
}
