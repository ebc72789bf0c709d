import { tv } from 'config/copy/tv';
import { selectShowLevel2Pages } from 'core/portfolio/selectors';
import { useAppSelector } from 'core/store';
import { noFocusRing } from 'design/focus/noFocusRing';
import { PackagePlayback } from 'design/packages';
import { themed, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import type { Ref } from 'react';
import { View } from 'react-native';
import { CarouselChips } from 'shop/catalogue/chips';
import type { PortfolioItem } from 'shop/portfolio/transformPortfolio';
import { useVendraNavigation } from 'webPages/actions/catalogue/useVendraNavigation';
import { getShopUrl } from '../shared/shopLinks';
import { useClickablePortfolio } from './useClickablePortfolio';

type Props = { portfolioData: readonly PortfolioItem[]; ref?: Ref<View> };

/** The "Your Products" section. */
export function ClickablePortfolio({ portfolioData, ref }: Props) {
  const styles = useThemedStyles(createStyles);
  const { nav } = useVendraNavigation();
  const packages = useClickablePortfolio(portfolioData);
  const mayManage = useAppSelector(selectShowLevel2Pages);

  const url = getShopUrl(CarouselChips.PACKS, 'manage');
  return (
    <View ref={ref} style={noFocusRing}>
      <PackagePlayback
        packages={packages}
        sectionShowLink={mayManage}
        onSectionPress={() => nav({ title: tv.title, url, testID: 'manage-products-web-nav' })}
        analyticsHeaderSection={sections.productManagement}
        analyticsProductSection={sections.yourProducts}
        cardStyle={styles.block}
      />
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  block: { gap: spacing.m, marginTop: spacing.l, marginHorizontal: spacing.l },
}));
