import { PageVariantLite } from 'content/page/PageVariantLite';
import { getLoadState } from 'core/loading/getLoadState';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { AfterPaint } from 'design/frames';
import { Pieces } from 'design/lists/Rows';
import { themed, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { format } from 'telemetry/analytics/tiles';
import { SmartHomeBillTile } from '../bill/SmartHomeBillTile';
import { SmartHomeProducts } from '../devices/SmartHomeProducts';
import { HelpAndSupport } from '../help/HelpAndSupport';
import { Hero } from '../hero/Hero';
import { OrvoProtectTileController } from '../insurance/OrvoProtectTileController';
import { useInsuranceAction } from '../insurance/useInsuranceAction';
import { SMART_HOME_MANAGEMENT_HERO_POD_KEY } from '../shared/contentKeys';
import { smartHomeSelector } from '../shared/smartHomeSelector';
import { useFirstTiles } from '../shared/tileReports';
import { SignPostingController } from '../signPosting/SignPostingController';
import { SmartHomeFrame } from './SmartHomeFrame';

const { cmsKey, analyticsKey } = ScreenRegistry.SMART_HOME_MANAGEMENT_SCREEN;

/** The Smart Home tab of a customer with a device or a plan. */
export const SmartHomeManagementScreen = () => (
  <PageVariantLite cmsPageKey={cmsKey}>
    <SmartHomeManagementScreenContent />
  </PageVariantLite>
);

function SmartHomeManagementScreenContent() {
  const styles = useThemedStyles(createStyles);
  const profile = useUserProfileQuery({}, { select: smartHomeSelector });
  const held = profile.data;
  const { isLoading, isError } = getLoadState(profile);
  const insurance = useInsuranceAction();
  const [productTiles, setProductTiles] = useFirstTiles();
  const [billTiles, setBillTiles] = useFirstTiles();

  const isReady = !!held && !insurance.isLoading && !!productTiles && !!billTiles;
  const tiles = isReady && [
    { key: sections.hero, value: { analyticsElement: SMART_HOME_MANAGEMENT_HERO_POD_KEY } },
    ...productTiles,
    { key: sections.smarthomeSignposting, value: { analyticsElement: elements.openSmarthomeApp } },
    ...billTiles,
    ...format.if(insurance.isPromoCardEnabled, sections.orvoProtect, elements.promoCard),
    ...format.if(insurance.isProtectTileEnabled, sections.orvoProtect, elements.orvoProtectTile),
    { key: sections.helpAndSupport, value: { analyticsElement: elements.getHelp } },
  ];

  return (
    <SmartHomeFrame
      {...{ analyticsKey, tiles }}
      style={styles.page}
      testID="smart-home-management-screen"
    >
      <Hero isExistingCustomer />
      <AfterPaint>
        <Pieces>
          <SmartHomeProducts
            {...{ isLoading, isError }}
            smartHomeProducts={held?.products ?? []}
            analyticsHeaderSection={sections.yourProducts}
            onLoad={setProductTiles}
          />
          <SignPostingController />
          <SmartHomeBillTile
            {...{ isLoading, isError }}
            subscriptions={held?.subscriptions ?? []}
            onLoad={setBillTiles}
            testID="smart-home-bill-tile"
          />
          <OrvoProtectTileController {...insurance} isExistingCustomer />
          <HelpAndSupport />
        </Pieces>
      </AfterPaint>
    </SmartHomeFrame>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  page: { gap: spacing.xl, paddingBottom: spacing.xl, backgroundColor: colors.grey2 },
}));
