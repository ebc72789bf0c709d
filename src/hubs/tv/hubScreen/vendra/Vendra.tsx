import { CmsScreenWithHero } from 'content/frames/CmsScreenWithHero';
import { Rows } from 'design/lists/Rows';
import { ScreenRegistry } from 'helpers/screens';
import type { ReactNode } from 'react';
import { BasketBannerWrapper } from 'shop/basket/BasketBanner';
import { Hero } from '../../hero/Hero';
import { useCheckoutConfirmation } from './useCheckoutConfirmation';
import { useTrackVendraHub } from './useTrackVendraHub';
import { useVendraSources } from './useVendraSources';
import { getVendraRows } from './vendraRows';

const { name, cmsKey, stack } = ScreenRegistry.NATIVE_VENDRA;

type Props = {
  isZeltCustomer: boolean;
  /** Rendered instead of the hub, which only starts its requests. */
  placeholder?: ReactNode;
};

/** The hub of a TV customer, with the products that they have and those that they could add. */
export function Vendra({ isZeltCustomer, placeholder }: Props) {
  const sources = useVendraSources(isZeltCustomer);
  const onHeroLoad = useTrackVendraHub(sources);
  const productsRef = useCheckoutConfirmation();
  const { isLoading, isError, retry, basket } = sources;

  if (placeholder) return placeholder;
  return (
    <CmsScreenWithHero
      {...{ cmsKey, stack, isLoading, isError, retry }}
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
