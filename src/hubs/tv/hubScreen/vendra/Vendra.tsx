import { CmsScreenWithHero } from 'content/frames/CmsScreenWithHero';
import { Rows } from 'design/lists/Rows';
import { ScreenRegistry } from 'helpers/screens';
import type { RefObject } from 'react';
import type { View } from 'react-native';
import { BasketBannerWrapper } from 'shop/basket/BasketBanner';
import { Hero } from '../../hero/Hero';
import { useTrackVendraHub } from './useTrackVendraHub';
import { useVendraSources } from './useVendraSources';
import { getVendraRows } from './vendraRows';

const { name, cmsKey, stack } = ScreenRegistry.NATIVE_VENDRA;

type Props = {
  isZeltCustomer: boolean;
  /**
   * Refetches the tab's content page. Set this while that page is loading, so that the hub starts its
   * requests but shows a spinner.
   */
  retryPage?: () => void;
  productsRef: RefObject<View | null>;
};

/** The hub of a TV customer, with the products that they have and those that they could add. */
export function Vendra({ isZeltCustomer, retryPage, productsRef }: Props) {
  const sources = useVendraSources(isZeltCustomer);
  const onHeroLoad = useTrackVendraHub(sources);
  const { basket } = sources;
  const { isLoading, isError, error, retry } = retryPage
    ? { isLoading: true, isError: false, error: undefined, retry: retryPage }
    : sources;

  return (
    <CmsScreenWithHero
      {...{ cmsKey, stack, isLoading, isError, error, retry }}
      isPageOptional
      profilerId={name}
      lazyFunctionProps={sources.offersSection}
      hero={<Hero choice={sources.hero} onLoad={onHeroLoad} />}
      Footer={
        basket.isPopulated && <BasketBannerWrapper containsFreeTrial={basket.containsFreeTrial} />
      }
      hasPaddingBottom
      testID="tv-screen-vendra-native"
    >
      <Rows rows={getVendraRows({ ...sources, productsRef })} />
    </CmsScreenWithHero>
  );
}
