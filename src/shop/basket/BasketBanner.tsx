import { tv } from 'config/copy/tv';
import { KovaRemoteConfig } from 'config/remote';
import { ButtonWithIcon } from 'design/buttons';
import { BasketFull } from 'design/icons';
import { Section } from 'design/press';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { useVendraNavigation } from 'webPages/actions/catalogue/useVendraNavigation';
import {
  MY_ORVO_TV_BASKET_HANDOFF_URL,
  MY_ORVO_TV_BASKET_URL,
} from 'webPages/browser/webAddresses';

const texts = tv.vendra.basketBanner;

/** Opens the basket in the web shop. Placed below the scroll area, so that it covers no content. */
export function BasketBannerWrapper({ containsFreeTrial }: { containsFreeTrial: boolean }) {
  const { nav } = useVendraNavigation();
  const { trackPress } = useAnalytics();

  function openBasket() {
    const isHandedOff =
      KovaRemoteConfig.FEATURE_FLAG_ENABLE_MY_ORVO_TV_BASKET_HANDOFF && containsFreeTrial;
    nav({
      title: tv.title,
      url: isHandedOff ? MY_ORVO_TV_BASKET_HANDOFF_URL : MY_ORVO_TV_BASKET_URL,
      testID: 'basket-banner-web-view',
      enableGsmSessionId: true,
    });
    // The button has tracked this press already. The second report is intended: the operator's
    // statistics expect two for this banner.
    trackPress(sections.yourBasketBanner, elements.viewBasket);
  }

  return (
    <View testID="basket-banner-wrapper">
      <Section name={sections.yourBasketBanner}>
        <BasketBanner
          buttonText={texts.label}
          buttonAccessibilityLabel={texts.basketBannerAccessibilityLabel}
          analyticsElement={elements.viewBasket}
          handleOnPress={openBasket}
        />
      </Section>
    </View>
  );
}

type Props = {
  buttonText: string;
  buttonAccessibilityLabel: string;
  analyticsElement: string;
  handleOnPress: () => void;
};

function BasketBanner({
  buttonText,
  buttonAccessibilityLabel,
  analyticsElement,
  handleOnPress,
}: Props) {
  const { colors } = useTheme();
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.banner}>
      <ButtonWithIcon
        text={buttonText}
        textType="body2Medium"
        textStyle={styles.text}
        leadingIcon={BasketFull}
        iconSize={22}
        iconState="white"
        accessibilityLabel={buttonAccessibilityLabel}
        analyticsElement={analyticsElement}
        containerStyle={styles.button}
        underlayColor={colors.positiveDark}
        onPress={handleOnPress}
        testID="basket-banner-button-with-icon"
      />
    </View>
  );
}

const createStyles = themed(({ borders, colors, shadows, spacing }) => ({
  banner: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: spacing['6xl'],
    paddingVertical: spacing.s,
    backgroundColor: colors.mainBackground,
    pointerEvents: 'box-none',
  },
  button: {
    justifyContent: 'center',
    width: '95%',
    minHeight: spacing['3xl'],
    borderRadius: borders.borderRadius.regular,
    backgroundColor: colors.positive,
    ...shadows.vendraBasketShadow,
  },
  text: { marginLeft: spacing.s, color: colors.white, lineHeight: 24 },
}));
