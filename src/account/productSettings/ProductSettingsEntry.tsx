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

type Props = { previousRoute: ScreenName; onFocusRefetch?(): void; testID?: string };

/** A hub's way to the product settings, in the words of its page. */
export function ProductSettingsEntry({
  previousRoute,
  onFocusRefetch,
  testID = 'product-settings-tile',
}: Props) {
  const { navigate } = useNavigation();
  const open = () => navigate(ScreenNames.PRODUCT_SETTINGS, { previousRoute });

  return (
    <Pod podKey="zuviz3.productSettingsTile">
      <PodButton ctaKey="zuviz3.tv.productSettings">
        {({ text, description, media }) => (
          <StylableSection
            name={sections.productSettings}
            onFocusRefetch={onFocusRefetch}
            marginTopSize="l"
            showGutter
            isAnimated
            testID={`outer-view-${testID}`}
          >
            <UtilityTile
              title={text || texts.title}
              iconUrl={media?.[0]?.asset?.url}
              gradientStyle="productPrimaryGradient"
              analyticsElement={elements.productSettings}
              onPress={open}
              imageStyles={picture}
              testID={testID}
            >
              <Text type="body2">{description || texts.subtitle}</Text>
            </UtilityTile>
          </StylableSection>
        )}
      </PodButton>
    </Pod>
  );
}
