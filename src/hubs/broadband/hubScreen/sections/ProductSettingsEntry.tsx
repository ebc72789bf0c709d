import { tv } from 'config/copy/tv';
import { PodButton } from 'content/buttons';
import { Pod } from 'content/pod';
import { StylableSection } from 'design/press';
import { Text } from 'design/text';
import { UtilityTile } from 'design/tiles';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { useCorvNavigation } from '../../network/opening';
import { tilePicture } from './tilePicture';

const texts = tv.productSettingsTile;

export function ProductSettingsEntry({ onFocusRefetch }: { onFocusRefetch(): void }) {
  const { navigate } = useCorvNavigation();
  const open = () =>
    navigate(ScreenNames.PRODUCT_SETTINGS, { previousRoute: ScreenNames.BROADBAND_HUB_SCREEN });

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
          >
            <UtilityTile
              title={text || texts.title}
              iconUrl={media?.[0]?.asset?.url}
              gradientStyle="productPrimaryGradient"
              analyticsElement={elements.productSettings}
              onPress={open}
              imageStyles={tilePicture}
              testID="product-settings-tile"
            >
              <Text type="body2">{description || texts.subtitle}</Text>
            </UtilityTile>
          </StylableSection>
        )}
      </PodButton>
    </Pod>
  );
}
