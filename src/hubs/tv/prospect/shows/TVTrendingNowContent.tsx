import { useNavigation } from '@react-navigation/native';
import { tv } from 'config/copy/tv';
import { CmsScreenWithHero } from 'content/frames/CmsScreenWithHero';
import { Pod } from 'content/pod';
import type { ContentPod } from 'core/content';
import { Button, fullWidth } from 'design/buttons';
import { ChevronLeft } from 'design/icons';
import { CachedImage } from 'design/images';
import { PressableWithAnalytics } from 'design/press';
import { Text } from 'design/text';
import { themed, useIsFontScaled, useTheme, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { useState } from 'react';
import { View } from 'react-native';
import { useOpenHardware } from '../pieces/HardwareButton';
import { nowTrendingCarouselPodKey, nowTrendingPageKey } from '../pieces/nowTrending';
import { useSalesStyles } from '../pieces/salesStyles';

const texts = tv.nativeProspect;

type Params = { itemIndex?: number | string; heading?: string };

/** Shows one TV show from the carousel on the landing page. */
export function TVTrendingNowContent({ route }: { route: { params?: Params } }) {
  const { itemIndex, heading = '' } = route.params ?? {};
  const trackedScreen = `${sections.nowTrending}-${heading}`;
  return (
    // A link can open another show in place of this one. The key then reports the new screen.
    <CmsScreenWithHero
      key={trackedScreen}
      cmsKey={nowTrendingPageKey}
      trackedScreen={trackedScreen}
      hideScreenHeader
      hasPaddingBottom
      testID="tv-prospect-carousel-l2-screen"
    >
      <Pod podKey={nowTrendingCarouselPodKey} analyticsName={sections.nowTrendingPage} alwaysRender>
        {({ getComponentChildren }) => (
          <Show heading={heading} listed={getComponentChildren()[Number(itemIndex)]} />
        )}
      </Pod>
    </CmsScreenWithHero>
  );
}

function Show({ heading, listed }: { heading: string; listed?: ContentPod }) {
  // A newer list may have another show at this index. The show that was pressed stays open, but a link
  // may lead to one that only the newer list contains.
  const [first] = useState(listed);
  const show = first?.sub_heading === heading ? first : listed;
  const { goBack } = useNavigation();
  const openHardware = useOpenHardware();
  const { colors } = useTheme();
  const { column } = useSalesStyles();
  const styles = useThemedStyles(createStyles);
  const logoWidth = useIsFontScaled('extraLarge') ? '80%' : '30%';
  const { asset, logo } = show?.media?.[0] ?? {};

  return (
    <View>
      <CachedImage source={{ uri: asset?.url }} aspectRatio={1.6} testID="trending-now-hero" />
      <PressableWithAnalytics
        {...texts.backButton}
        analyticsElement={elements.back}
        onPress={goBack}
        opacity
        style={styles.back}
        testID="back-button"
      >
        <ChevronLeft size={24} color={colors.grey70} />
      </PressableWithAnalytics>
      <View style={column}>
        <CachedImage
          source={{ uri: logo?.url }}
          caption={`${texts.watchOn} ${logo?.description ?? ''}`}
          aspectRatio={1.6}
          resizeMode="contain"
          style={{ width: logoWidth }}
          testID="channel-logo"
        />
        <Text type="display6" accessibilityRole="header" aria-level={1}>
          {show?.sub_heading}
        </Text>
        <Text type="body2">{show?.body_text}</Text>
        <Button
          text={texts.getOrvoEntertainment}
          analyticsElement={elements.getOrvoEntertainment}
          onPress={openHardware}
          containerStyle={fullWidth}
          testID="get-orvo-entertainment-button"
        />
      </View>
    </View>
  );
}

const createStyles = themed(({ borders, colors, spacing }) => ({
  back: {
    position: 'absolute',
    top: spacing.m,
    left: spacing.m,
    padding: spacing.sm,
    borderRadius: borders.borderRadius.regular,
    backgroundColor: colors.white,
  },
}));
