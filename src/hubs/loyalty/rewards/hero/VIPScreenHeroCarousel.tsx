import { logMessages } from 'config/copy/logMessages';
import { HeroCarousel } from 'content/heroSlides/HeroCarousel';
import type { HeroSlideRecord } from 'content/heroSlides/slideRecord';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useLocationName } from 'core/dataLayer/useLocationName';
import { useVipRewards } from 'core/loyalty';
import { EventError } from 'helpers/events';
import { useEffect, useEffectEvent, useMemo } from 'react';
import { VIP_SCREEN_HERO_CAROUSEL_CONTEXT, VIP_SCREEN_LOCATION } from '../../shared/constants';
import { getHeroSlidesFromVipRewards } from './getHeroSlidesFromVipRewards';

type Props = {
  /** Called with the slides once they have loaded, or with an empty list after a failure. */
  onSlideListDefined: (slides: readonly HeroSlideRecord[]) => void;
};

export const useHeroRewards = () =>
  useVipRewards({ rewardGroups: [VIP_SCREEN_HERO_CAROUSEL_CONTEXT] });

export function VIPScreenHeroCarousel({ onSlideListDefined }: Props) {
  const { emitEvent } = useDataLayer();
  const location = useLocationName(VIP_SCREEN_LOCATION);
  const { data, isLoading, isError, error } = useHeroRewards();
  const slides = useMemo(
    () => (isLoading ? undefined : getHeroSlidesFromVipRewards(data ?? [])),
    [data, isLoading],
  );

  useEffect(() => {
    if (slides) onSlideListDefined(slides);
  }, [slides, onSlideListDefined]);

  const reportFailure = useEffectEvent(() =>
    emitEvent(EventError.VANTOR_ERROR, location, {
      message: logMessages.vip.heroLoadingError,
      error,
    }),
  );
  useEffect(() => {
    if (isError) reportFailure();
  }, [isError]);

  return <HeroCarousel slides={slides} isLoading={isLoading} testID="vip-vantor-hero-carousel" />;
}
