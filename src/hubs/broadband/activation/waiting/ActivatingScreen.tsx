import { CmsModal } from 'content/frames';
import { Pod, PodText } from 'content/pod';
import { areZtr40FeaturesEnabled } from 'core/homeWifi/areZtr40FeaturesEnabled';
import { useUserProductsStatusQuery } from 'core/operations/userProductsStatus.generated';
import { selectProductsCollection } from 'core/products';
import { Clock, ThemedIcon } from 'design/icons';
import { StylableSection } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { screens, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { View } from 'react-native';
import { HubActivitySpinner } from '../../network/status/HubActivitySpinner';
import { Headline } from '../views/Headline';
import { BenefitTiles } from './BenefitTiles';
import { LongWaitHelp } from './LongWaitHelp';
import { useActivationClock } from './useActivationClock';
import { useStartActivation } from './useStartActivation';

const PAGE_KEY = 'zuviz3.corvHubActivating';

/** The wait for a hub that has just been plugged in. */
export function ActivatingScreen() {
  const styles = useThemedStyles(createStyles);
  const { hasWifiPack, isLongWait } = useActivationClock();
  const products = useUserProductsStatusQuery({}, { select: selectProductsCollection });
  const isZtr40 = areZtr40FeaturesEnabled(products.data) ?? false;
  useStartActivation();

  return (
    <CmsModal
      cmsKey={hasWifiPack || isZtr40 ? PAGE_KEY : `${PAGE_KEY}.noWifiAmple`}
      trackedScreen={screens.hubOnboardingActivating}
      isLoading={products.isPending}
      isFirstScreen
      alertPod={{ podKey: `${PAGE_KEY}.alert` }}
      trackedAlertSection={sections.hubOnboardingActivatingAlertDialog}
      testID={`activation-screen-${isZtr40 ? 'ztr40' : 'hubnova'}`}
    >
      <StylableSection
        name={sections.hubActivating}
        style={[styles.page, isZtr40 && styles.lowered]}
        testID="activating-screen"
      >
        <View style={styles.spinner}>
          <HubActivitySpinner turnDuration={1250} />
        </View>
        <Pod
          podKey={isZtr40 ? 'zuviz3.hubactivating.ztr40' : ScreenNames.CORV_HUB_ACTIVATING_MODAL}
        >
          <Headline testID="setting-up-title-heading" />
          <Pod podKey="zuviz3.corv.hubActivating.timer" style={styles.timer}>
            <ThemedIcon Icon={Clock} size={20} />
            <View style={styles.duration}>
              <PodText component="heading" type="markdown" />
            </View>
          </Pod>
          <PodText
            component="sub_heading"
            type="screenSubHeading"
            center
            testID="activating-screen-description"
          />
          <PodText component="body" type="body2" center optional testID="description-text" />
        </Pod>
        {hasWifiPack && !isZtr40 && <BenefitTiles />}
        {isLongWait && !isZtr40 && <LongWaitHelp />}
      </StylableSection>
    </CmsModal>
  );
}

const createStyles = themed(({ spacing }) => ({
  page: { gap: spacing.m, padding: spacing.l },
  lowered: { paddingTop: spacing['6xl'] },
  spinner: { alignItems: 'center' },
  timer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.s },
  duration: { flexShrink: 1 },
}));
