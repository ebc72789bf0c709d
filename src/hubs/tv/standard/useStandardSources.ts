import { useLatestBill } from 'account/bills/useLatestBill';
import { useHeroData } from 'content/hero';
import type { selectUserProfile } from 'core/customer';
import { useFirstLoad } from 'core/loading/useFirstLoad';
import { useHasElapsed } from 'core/loading/useHasElapsed';
import { useAppSelector } from 'core/store';
import { selectUserConsents } from 'core/store/userSlice';
import { LOADING_TIMEOUT } from 'helpers/timeLimits';
import { useCallback } from 'react';
import { getHelpJourneyID } from 'shop/offers/marketing/getJourneyIDs';
import { useMarketingOffers } from 'shop/offers/marketing/useMarketingOffers';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import { useTarget } from 'telemetry/personalisation/useTarget';
import { generateDynamicAnalyticsKey } from './generateDynamicAnalyticsKey';
import { useTVProducts } from './useTVProducts';

export type StandardTVProps = {
  portfolio: ReturnType<typeof selectUserProfile>;
  refetchProfile(): unknown;
};

const defaultHeroKeys = ['tv_default', 'tv_default_roi'];

function nameHero({ kovaV2HeroKey: key, data }: ReturnType<typeof useHeroData>['data']) {
  const heading = data?.[0]?.content?.[1]?.label?.text;
  return defaultHeroKeys.includes(key) ? generateDynamicAnalyticsKey(key, heading) : key;
}

/**
 * Loads everything that the satellite hub shows. If a request fails, only its own section is
 * missing.
 */
export function useStandardSources({ portfolio, refetchProfile }: StandardTVProps) {
  const { adobeTargetConsent } = useAppSelector(selectUserConsents);
  const bills = useLatestBill();
  const hero = useHeroData({ location: 'tvScreen', adobeTargetConsent });
  const products = useTVProducts(bills.data?.products);
  const offers = useMarketingOffers(adobeTargetLocations.tvOffers);
  const help = useTarget().getIndividualTargetData(adobeTargetLocations.tvScreenHelpTile);

  const isRestLoading = [products, offers, hero].some((it) => it.isLoading) || bills.isPending;
  const isLoading = useFirstLoad({ isLoading: false, isRestLoading, isError: false });
  // After this long, the visit is reported without the tiles that are still loading.
  const hasTimedOut = useHasElapsed(LOADING_TIMEOUT, !isLoading);

  const refetchBills = bills.refetch;
  const refetchAccount = useCallback(() => {
    refetchBills();
    refetchProfile();
  }, [refetchBills, refetchProfile]);

  return {
    portfolio,
    bills: bills.data,
    hero,
    heroAnalyticsKey: nameHero(hero.data),
    products,
    offers,
    hasOffers: adobeTargetConsent && offers.content.length > 0,
    helpJourney: getHelpJourneyID(help),
    isLoading,
    isSettled: !isRestLoading || hasTimedOut,
    refetchBills,
    refetchAccount,
    retry: () => void Promise.all([refetchBills(), offers.refetch()]),
  };
}

export type StandardSources = ReturnType<typeof useStandardSources>;
