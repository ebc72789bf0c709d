import { PageVariantLite } from 'content/page/PageVariantLite';
import { AfterPaint } from 'design/frames';
import { Pieces } from 'design/lists/Rows';
import { themed, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { View } from 'react-native';
import { format } from 'telemetry/analytics/tiles';
import { Hero } from '../hero/Hero';
import { OrvoProtectTileController } from '../insurance/OrvoProtectTileController';
import { useInsuranceAction } from '../insurance/useInsuranceAction';
import { DescriptionListController } from '../sales/DescriptionListController';
import { ExpandSmartHome } from '../sales/ExpandSmartHome';
import { SmartHomeCarousel } from '../sales/SmartHomeCarousel';
import { SMART_HOME_PROSPECT_HERO_POD_KEY } from '../shared/contentKeys';
import { useFirstTiles } from '../shared/tileReports';
import { SmartHomeFrame } from './SmartHomeFrame';

const { cmsKey, analyticsKey } = ScreenRegistry.SMART_HOME_PROSPECT_SCREEN;

/** The Smart Home tab of a customer without devices and plans. */
export const SmartHomeProspectScreen = () => (
  <PageVariantLite cmsPageKey={cmsKey}>
    <SmartHomeProspectScreenContent />
  </PageVariantLite>
);

function SmartHomeProspectScreenContent() {
  const styles = useThemedStyles(createStyles);
  const { isLoading, isProtectTileEnabled } = useInsuranceAction();
  const [carouselTiles, setCarouselTiles] = useFirstTiles();
  const [expandTiles, setExpandTiles] = useFirstTiles();

  const isReady = !isLoading && !!carouselTiles && !!expandTiles;
  const tiles = isReady && [
    { key: sections.hero, value: { analyticsElement: SMART_HOME_PROSPECT_HERO_POD_KEY } },
    ...format.if(isProtectTileEnabled, sections.orvoProtect, elements.orvoProtectTile),
    ...carouselTiles,
    ...expandTiles,
  ];

  return (
    <SmartHomeFrame
      {...{ analyticsKey, tiles }}
      style={styles.page}
      testID="smart-home-prospect-screen"
    >
      <View style={styles.opening}>
        <Pieces>
          <Hero isExistingCustomer={false} />
        </Pieces>
        <AfterPaint>
          <Pieces>
            <OrvoProtectTileController
              {...{ isLoading, isProtectTileEnabled }}
              isExistingCustomer={false}
            />
            <SmartHomeCarousel onLoad={setCarouselTiles} />
          </Pieces>
        </AfterPaint>
      </View>
      <AfterPaint>
        <Pieces>
          <DescriptionListController />
          <ExpandSmartHome onLoad={setExpandTiles} testID="expand-smart-home" />
        </Pieces>
      </AfterPaint>
    </SmartHomeFrame>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  page: { backgroundColor: colors.orvoWhiteFlat },
  opening: { gap: spacing.l },
}));
