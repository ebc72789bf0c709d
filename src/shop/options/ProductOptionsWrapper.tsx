import { components } from 'config/copy/components';
import { tv } from 'config/copy/tv';
import { useAppSelector } from 'core/store';
import { Button } from 'design/buttons';
import { StylableSection } from 'design/press';
import { LoadingSpinner } from 'design/spinners';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { EN_IE } from 'helpers/locales';
import { View } from 'react-native';
import { getStylesForStatus } from '../portfolio/getStylesForStatus';
import type { PortfolioItem } from '../portfolio/transformPortfolio';
import { getOwnedProduct } from './catalogueOptions';
import { describeOption } from './describeOption';
import { OwnedProductOption } from './OwnedProductOption';
import { ProductOptionsSelection } from './ProductOptionsSelection';
import { SingleProductOption } from './SingleProductOption';
import type { OptionTexts } from './texts/useProductOptionCmsData';
import type { ProductCatalogue } from './useProductCatalogue';

type Props = {
  reference: string;
  catalogue: ProductCatalogue;
  texts: OptionTexts;
  portfolioProduct?: PortfolioItem;
};

/** Renders the product as owned, or with the options that the customer can add to the basket. */
export function ProductOptionsWrapper(props: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.block}>
      <StylableSection name={sections.productDescriptionPageProductOptions} showGutter>
        <ProductOptions {...props} />
      </StylableSection>
    </View>
  );
}

function ProductOptions({ reference, catalogue, texts, portfolioProduct }: Props) {
  const isRoiCustomer = useAppSelector(({ user }) => user.locale === EN_IE);
  const { options, update } = catalogue;
  const owned = getOwnedProduct(options);
  const testID = `product-option-${reference}`;

  if (options?.length === 0) return <NotOnSale />;
  // Owned products are shown without terms, so they can be rendered even if the terms failed to
  // load.
  if (owned && (texts.cmsProductData || texts.hasFailed)) {
    return (
      <OwnedProductOption
        reference={reference}
        contractDescription={describeOption(owned, { isRoiCustomer, testID }).title}
        tagText={
          portfolioProduct?.subcopyList[0]?.text || tv.vendra.clickablePortfolio.defaultSubcopy
        }
        tagVariant={getStylesForStatus(portfolioProduct?.status).variant}
        testID={testID}
      />
    );
  }
  if (catalogue.hasFailed || texts.hasFailed) {
    const retry = () => {
      if (catalogue.hasFailed) catalogue.retry();
      if (texts.hasFailed) texts.refetch();
    };
    return <OptionsError retry={retry} />;
  }
  // A product must not be sold without its terms.
  if (!options || !texts.cmsProductData) return <LoadingSpinner />;

  const sale = { reference, options, texts, update, isRoiCustomer };
  if (options.length > 1) return <ProductOptionsSelection {...sale} />;
  return options[0] && <SingleProductOption {...sale} product={options[0]} testID={testID} />;
}

const NotOnSale = () => (
  <Text type="body1" center testID="product-options-none">
    {components.productOptionsSelection.notOnSale}
  </Text>
);

function OptionsError({ retry }: { retry: () => void }) {
  const styles = useThemedStyles(createStyles);
  const texts = components.productOptionsSelection;
  return (
    <View style={styles.error} testID="product-options-error">
      <Text type="body1" center accessibilityRole="alert">
        {texts.loadError}
      </Text>
      <Button text={texts.retry} type="secondary" analyticsElement="try-again" onPress={retry} />
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  block: { marginTop: spacing.l, paddingVertical: spacing.l, backgroundColor: colors.grey2 },
  error: { gap: spacing.m },
}));
