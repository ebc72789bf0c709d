import { useRemoteSetting } from 'config/remote/useRemoteSetting';
import { useContentStackPageVariant, useContentStackPod } from 'content/queries';
import { useHasElapsed } from 'core/loading/useHasElapsed';
import { usePersonalisationsQuery } from 'core/operations/personalisations.generated';
import { useAppSelector } from 'core/store';
import { selectUserConsents } from 'core/store/userSlice';
import { LOADING_TIMEOUT } from 'helpers/timeLimits';
import { personalisationComponents } from 'telemetry/personalisation/locationNames';
import { selectPersonalisation, transformDynamicHero } from './heroChoice';
import { TV_SCREEN_HERO_CMS_PAGE_VARIANT } from './TvScreenHeroCarousel';

const components = [{ reference: personalisationComponents.tvScreenHero1 }];

/**
 * Chooses the hero and loads its content. Call this hook in the screen component and not inside its
 * frame, so that the requests start while the rest of the hub is loading.
 */
export function useHeroChoice() {
  const { adobeTargetConsent } = useAppSelector(selectUserConsents);
  const enabled = useRemoteSetting('FEATURE_FLAG_SHOW_TV_TOP_CONTENT_HERO') && !!adobeTargetConsent;
  const hasTimedOut = useHasElapsed(LOADING_TIMEOUT);

  const choice = usePersonalisationsQuery(
    { components },
    { enabled, select: selectPersonalisation },
  );
  const isDynamic = enabled && !!choice.data?.isDynamicHeroPersonalisation;
  const personalisation = choice.data?.personalisation ?? '';
  const pod = useContentStackPod(['zuviz3.tvscreen.dynamic-hero'], { enabled: isDynamic });
  const slides = useContentStackPageVariant(TV_SCREEN_HERO_CMS_PAGE_VARIANT, {
    enabled: !isDynamic,
  });

  const isChoosing = isDynamic ? pod.isLoading : choice.isLoading;
  return {
    // If the choice takes too long, the carousel of slides is shown instead.
    form:
      isChoosing && !hasTimedOut ? 'loading' : isDynamic && !isChoosing ? 'dynamic' : 'carousel',
    isLoading: isChoosing || slides.isLoading,
    personalisation,
    dynamicHeroData: transformDynamicHero(pod.data?.[0], personalisation),
  } as const;
}

export type HeroChoice = ReturnType<typeof useHeroChoice>;
