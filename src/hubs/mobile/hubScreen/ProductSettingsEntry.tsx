import { useNavigation } from '@react-navigation/native';
import { mobile } from 'config/copy/mobile';
import { Pod } from 'content/pod';
import { StylableSection } from 'design/press';
import { Text } from 'design/text';
import { UtilityTile } from 'design/tiles';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { StyleSheet } from 'react-native';

const texts = mobile.productSettings;

export function ProductSettingsEntry({ onFocusRefetch }: { onFocusRefetch(): void }) {
  const { navigate } = useNavigation();
  const open = () =>
    navigate(ScreenNames.PRODUCT_SETTINGS, { previousRoute: ScreenNames.MOBILE_SCREEN });

  return (
    <Pod podKey=".settings">
      {({ getMediaUrl }) => (
        <StylableSection
          name={sections.productSettings}
          onFocusRefetch={onFocusRefetch}
          marginTopSize="l"
          showGutter
          testID="outer-view-mobile-product-settings-utility-tile"
        >
          <UtilityTile
            title={texts.titleText}
            iconUrl={getMediaUrl('zuviz3.settingsIcon')}
            imageStyles={styles.icon}
            gradientStyle="productPrimaryGradient"
            analyticsElement={elements.productSettings}
            onPress={open}
            testID="product-settings-utility-tile"
          >
            <Text type="body2">{texts.subtitleText}</Text>
          </UtilityTile>
        </StylableSection>
      )}
    </Pod>
  );
}

const styles = StyleSheet.create({ icon: { width: '100%', height: 40 } });
