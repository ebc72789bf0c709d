import { components } from 'config/copy/components';
import { Card } from 'design/cards';
import { Section, StylableSection } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type Package, PackageItem, type ThumbnailStyles } from './PackageItem';
import { SectionTitle, type SectionTitleProps } from './SectionTitle';

type Props = ThumbnailStyles & {
  packages: readonly Package[];
  sectionTitle?: string;
  sectionLinkTitle?: string;
  sectionIconPosition?: SectionTitleProps['iconPosition'];
  sectionShowLink?: boolean;
  sectionLinkAppearance?: SectionTitleProps['appearance'];
  onSectionPress?: () => void;
  analyticsHeaderSection: string;
  analyticsProductSection: string;
  cardStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Renders the customer's products, one in each row. Raised only if a row can be pressed. */
export function PackagePlayback({
  packages,
  sectionTitle = components.packagePlayback.header,
  sectionLinkTitle,
  sectionIconPosition,
  sectionShowLink,
  sectionLinkAppearance,
  onSectionPress,
  analyticsHeaderSection,
  analyticsProductSection,
  cardStyle,
  testID = 'package-playback',
  ...thumbnailStyles
}: Props) {
  const styles = useThemedStyles(createStyles);
  const isRaised = packages.some(({ onPress }) => onPress);
  if (packages.length === 0) return null;

  return (
    <View style={cardStyle}>
      <Section name={analyticsHeaderSection}>
        <SectionTitle
          header={sectionTitle}
          link={sectionLinkTitle}
          analyticsElement="manage-your-products"
          onPress={onSectionPress}
          iconPosition={sectionIconPosition}
          appearance={sectionLinkAppearance}
          showLink={sectionShowLink}
        />
      </Section>
      <StylableSection name={analyticsProductSection} testID="tv-clickable-portfolio" isAnimated>
        <Card
          accessible={false}
          noPadding
          shadow={isRaised}
          style={!isRaised && styles.flat}
          testID={testID}
        >
          {packages.map((item, index) => (
            <PackageItem
              // biome-ignore lint/suspicious/noArrayIndexKey: a customer can have the same product twice
              key={`${testID}-${index}-package-item`}
              {...item}
              {...thumbnailStyles}
              applyBorderTop={index > 0}
            />
          ))}
        </Card>
      </StylableSection>
    </View>
  );
}

const createStyles = themed(({ borders, colors }) => ({
  flat: { ...borders.default, borderColor: colors.grey10 },
}));
