import { components } from 'config/copy/components';
import { moveByArrows } from 'design/choices/moveByArrows';
import { ErrorMessage } from 'design/inputs';
import { themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { useState } from 'react';
import { View } from 'react-native';
import { type CatalogueOption, getOptionKey } from './catalogueOptions';
import { describeOption } from './describeOption';
import { type ForSale, OptionButton } from './OptionButton';
import { PriceOptionRadioCard } from './PriceOptionRadioCard';
import { ProductOptionHeader } from './ProductOptionHeader';
import { CmsTerms } from './texts/terms';

const { selectPackage, noOptionSelectedError } = components.productOptionsSelection;

export function ProductOptionsSelection({
  isRoiCustomer,
  ...sale
}: ForSale & { isRoiCustomer: boolean }) {
  const { reference, options, texts, update } = sale;
  const styles = useThemedStyles(createStyles);
  const inlineSuffix = !useIsFontScaled();
  const [selectedKey, setSelectedKey] = useState<string>();
  const [wasPressedWithoutSelection, setWasPressedWithoutSelection] = useState(false);

  // Preselects the option that is in the basket. The option stays selected after its removal from
  // the basket.
  const inBasket = options.find((option) => option.inBasket);
  if (!selectedKey && inBasket) setSelectedKey(getOptionKey(inBasket));

  const isSelected = (option: CatalogueOption) => getOptionKey(option) === selectedKey;
  const selection = options.find(isSelected);
  const isError = wasPressedWithoutSelection && !selection;

  function renderCard(option: CatalogueOption, index: number) {
    const key = getOptionKey(option);
    const testID = `product-options-${key}`;
    const { price, ...card } = describeOption(option, { isRoiCustomer, testID });
    return (
      <PriceOptionRadioCard
        key={`${key} ${index}`}
        {...card}
        price={{ ...price, inlinePrefix: true, inlineSuffix }}
        pincTerms={texts.pincTerms}
        isSelected={isSelected(option)}
        isTabStop={option === (selection ?? options[0])}
        isError={isError}
        onPress={() => {
          setSelectedKey(key);
          update.reset();
        }}
        analyticsElement={testID}
        testID={testID}
      />
    );
  }

  return (
    <View>
      <ProductOptionHeader reference={reference} title={selectPackage} showError={isError} />
      <View
        {...moveByArrows}
        accessibilityRole="radiogroup"
        aria-label={selectPackage}
        style={styles.cards}
      >
        {options.map(renderCard)}
      </View>
      {isError && <ErrorMessage text={noOptionSelectedError} testID="no-option-selected-error" />}
      <OptionButton
        {...sale}
        selection={selection}
        onPress={() => setWasPressedWithoutSelection(!selection)}
      />
      <CmsTerms cmsTerms={texts.cmsTerms} />
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  cards: { gap: spacing.m, marginBottom: spacing.m },
}));
