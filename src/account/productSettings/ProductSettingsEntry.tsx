import { useNavigation } from '@react-navigation/native';
import { tv } from 'config/copy/tv';
import { PodButton } from 'content/buttons';
import { Pod } from 'content/pod';
import type { ScreenName } from 'design/navigation';
import { StylableSection } from 'design/press';
import { Text } from 'design/text';
import { UtilityTile } from 'design/tiles';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';

const texts = tv.productSettingsTile;

const picture = { width: '100%', height: 40 } as const;

type Entry = { previousRoute: ScreenName; onFocusRefetch?(): void; testID?: string };

/** Renders a hub's link to the product settings, with text from the hub's content page. */
export const ProductSettingsEntry = (entry: Entry) => (
  <Pod podKey="zuviz3.productSettingsTile">
    <PodButton ctaKey="zuviz3.tv.productSettings">
      {({ text, description, media }) => (
        <ProductSettingsSection
          {...entry}
          title={text}
          body={description}
          iconUrl={media?.[0]?.asset?.url}
          isAnimated
        />
      )}
    </PodButton>
  </Pod>
);

type Props = Entry & {
  title?: string;
  body?: string;
  iconUrl?: string;
  isAnimated?: boolean;
  sectionTestID?: string;
};

/**
 * Renders a link to the product settings. Hubs whose content page has no text for the link use this
 * component directly, with its default text.
 */
export function ProductSettingsSection({
  previousRoute,
  title,
  body,
  iconUrl,
  testID = 'product-settings-tile',
  sectionTestID = `outer-view-${testID}`,
  ...section
}: Props) {
  const { navigate } = useNavigation();

  return (
    <StylableSection
      {...section}
      name={sections.productSettings}
      marginTopSize="l"
      showGutter
      testID={sectionTestID}
    >
      <UtilityTile
        title={title || texts.title}
        iconUrl={iconUrl}
        gradientStyle="productPrimaryGradient"
        analyticsElement={elements.productSettings}
        onPress={() => navigate(ScreenNames.PRODUCT_SETTINGS, { previousRoute })}
        imageStyles={picture}
        testID={testID}
      >
        <Text type="body2">{body || texts.subtitle}</Text>
      </UtilityTile>
    </StylableSection>
  );
}
