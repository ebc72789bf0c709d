import { home } from 'config/copy/home';
import { CmsPageVariant } from 'content/page';
import { Pod, usePodContext } from 'content/pod';
import { CarouselHeader } from 'design/lists';
import { AnimatedSubsection, StylableSection } from 'design/press';
import { themed, useFontScale, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { toAnalyticsElement } from 'helpers/toAnalyticsElement';
import { View } from 'react-native';
import { CustomerProductsTile } from './CustomerProductsTile';
import { getCustomerProductTilesFromCtas, getProductCtasFromCms } from './productTiles';
import type { EarlyLifeProduct } from './useCustomerNewProducts';

type Props = { products: readonly EarlyLifeProduct[]; testID?: string };

/** "My new products": a tile for each kind of product that the customer has bought recently. */
export function CustomerProductsGrid({ products: held, testID }: Partial<Props>) {
  const products = held?.filter(({ isEarlyLife }) => isEarlyLife);
  if (!products?.length) return null;
  return (
    <StylableSection name={sections.yourProducts} showGutter marginTopSize="l" testID={testID}>
      <CmsPageVariant cmsPageKey="zuviz3.homePage">
        <Pod podKey=".customerProducts">
          <CustomerProductsGridContent products={products} testID={testID} />
        </Pod>
      </CmsPageVariant>
    </StylableSection>
  );
}

function CustomerProductsGridContent({ products, testID }: Props) {
  const styles = useThemedStyles(createStyles);
  const isTextLarge = useFontScale() > 1;
  const ctas = getProductCtasFromCms(products, usePodContext().helpers.getCtas());
  const tiles = getCustomerProductTilesFromCtas(ctas, products);

  if (tiles.length === 0) return null;
  return (
    <AnimatedSubsection>
      <CarouselHeader header={home.carousels.topLevelProduct} hideCount />
      <View style={styles.grid} testID={`${testID}-content`}>
        {tiles.map((tile) => (
          <AnimatedSubsection key={tile.ctaKey} style={isTextLarge ? styles.row : styles.half}>
            <CustomerProductsTile
              {...tile}
              testID={testID && `${testID}-${toAnalyticsElement(tile.text)}`}
            />
          </AnimatedSubsection>
        ))}
      </View>
    </AnimatedSubsection>
  );
}

const createStyles = themed(({ spacing }) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.m, marginVertical: spacing.m },
  // Two tiles share a row. A single tile in the last row fills it.
  half: { width: '40%', flexGrow: 2 },
  row: { width: '100%' },
}));
