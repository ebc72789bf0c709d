import { tv } from 'config/copy/tv';
import { tabStop } from 'design/choices/moveByArrows';
import { type ContentAsset, Thumbnail } from 'design/images';
import { PressableWithAnalytics } from 'design/press';
import { Price, type PriceProps } from 'design/price';
import { Tag, type TagProps } from 'design/tag/Tag';
import { labelOnPhones, Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { isNotEmpty } from 'helpers/values';
import { View } from 'react-native';
import { Radio, type RadioState } from './Radio';
import { PincTerms } from './texts/terms';

type Props = RadioState & {
  title: string;
  subtitle?: string;
  price: PriceProps;
  tag?: TagProps;
  logo?: ContentAsset;
  details?: string;
  pincTerms?: readonly string[];
  /** True for the only card in the group that can be reached with the Tab key. */
  isTabStop: boolean;
  onPress: () => void;
  analyticsElement: string;
  testID: string;
};

export function PriceOptionRadioCard({
  title,
  subtitle,
  price,
  tag,
  logo,
  details,
  pincTerms = [],
  isTabStop,
  onPress,
  analyticsElement,
  testID,
  ...radio
}: Props) {
  const styles = useThemedStyles(createStyles);
  const hint = radio.isSelected ? '' : tv.productDescription.priceOption;
  const label = [title, subtitle, price.price, price.suffix, details, hint];
  const terms = [price.strikethroughPrice && `Was ${price.strikethroughPrice}.`, ...pincTerms];

  return (
    <PressableWithAnalytics
      {...tabStop(isTabStop)}
      accessibilityRole="radio"
      accessibilityState={{ checked: radio.isSelected }}
      accessibilityLabel={labelOnPhones(label.filter(isNotEmpty).join(' '))}
      // On phones, screen readers read only the label and the hint of a card.
      accessibilityHint={terms.filter(isNotEmpty).join(' ')}
      analyticsElement={analyticsElement}
      onPress={onPress}
      style={[styles.card, radio.isSelected && styles.selected]}
      testID={testID}
    >
      <View style={styles.texts}>
        {tag && <Tag {...tag} />}
        <Text type="heading3" testID={`${testID}-title`}>
          {title}
        </Text>
        {isNotEmpty(subtitle) && (
          <Text type="body2" style={styles.subtitle} testID={`${testID}-subtitle`}>
            {subtitle}
          </Text>
        )}
        <Price {...price} accessible />
        <PincTerms terms={pincTerms} isOnCard />
        {logo && (
          <View testID={`${testID}-image-container`}>
            <Thumbnail media={logo} testID={`${testID}-package-logo`} />
          </View>
        )}
        {isNotEmpty(details) && (
          <Text type="legal" testID={`${testID}-details`}>
            {details}
          </Text>
        )}
      </View>
      <Radio {...radio} />
    </PressableWithAnalytics>
  );
}

const createStyles = themed(({ borders, buttons, colors, shadows, spacing }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    padding: spacing.m,
    ...borders.radioImageButton,
    borderColor: 'transparent',
    ...shadows.tile,
  },
  selected: { borderColor: buttons.primary.background },
  texts: { flex: 1, gap: spacing.xs },
  subtitle: { color: colors.criticalRed },
}));
