import { chooseESimToActivate, chooseSimToConvert } from 'config/copy/mobile';
import { environmentUrl } from 'config/urls';
import { CmsModal } from 'content/frames';
import { Pod } from 'content/pod';
import { MobilePrimaryStatus } from 'core/gateway/schema';
import type { ESimQuery } from 'core/operations/mobile/eSim.generated';
import { ChevronRight, ThemedIcon } from 'design/icons';
import { StylableSection } from 'design/press';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { UtilityTile } from 'design/tiles';
import { screens, sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { View } from 'react-native';
import { getPlans } from '../../shared/partialResponses';
import { useESims } from '../flow/eSimPlans';
import { MobileHeading } from '../flow/MobileHeading';
import { useESimNavigation } from '../flow/useESimNavigation';
import { useRefetchSims } from '../flow/useRefetchSims';

const purposes = {
  convert: {
    status: MobilePrimaryStatus.IsActive,
    frame: {
      cmsKey: 'zuviz3.esim.convert',
      trackedScreen: ScreenRegistry.CHOOSE_SIM_TO_CONVERT.analyticsKey,
      testID: 'choose-sim-to-convert-screen',
    },
    podKey: '.choose.sim',
    section: sections.eSimChooseSimToConvert,
    tileHeading: chooseSimToConvert.simTileHeading,
    path: '/productsettings/mobile/sim/%%serviceInstanceId%%/replacement-sim',
    opens: 'replaceFlow',
  },
  activate: {
    status: MobilePrimaryStatus.IsPreactive,
    frame: {
      cmsKey: 'zuviz3.esim.activate',
      trackedScreen: screens.chooseESimToActivate,
      testID: 'choose-esim-to-activate-screen',
    },
    podKey: '.choose.esim',
    section: sections.eSimChooseESimToActivate,
    tileHeading: chooseESimToActivate.simTileHeading,
    path: '/hub/mobile/activate-sim/%%serviceInstanceId%%',
    opens: 'openAbove',
  },
} as const;

/** Returns the SIMs with their positions in the response, which can also contain empty entries. */
const numberPlans = (response: ESimQuery) =>
  getPlans(response).map((plan) => ({ plan, index: response.mobile?.plans?.indexOf(plan) ?? 0 }));

export const ChooseSimToConvert = () => <ChooseSim to="convert" />;

export const ChooseESimToActivate = () => <ChooseSim to="activate" />;

/**
 * Lists the SIMs that the customer can convert or activate. Each SIM opens its page on the website.
 */
function ChooseSim({ to }: { to: keyof typeof purposes }) {
  const { status, frame, podKey, section, tileHeading, path, opens } = purposes[to];
  const styles = useThemedStyles(createStyles);
  const go = useESimNavigation()[opens];
  const refetchSims = useRefetchSims();
  const plans = useESims({ status: [status], sid: null }, { select: numberPlans });

  const openPage = (serviceInstanceId?: string | null) =>
    go(ScreenNames.WEB_VIEW_MODAL, {
      title: '',
      url: environmentUrl(path, { serviceInstanceId }),
      testID: `${to}-sim-webview`,
    });

  return (
    <CmsModal
      {...frame}
      isLoading={plans.isPending}
      isError={plans.isLoadingError}
      error={plans.error}
      retry={plans.refetch}
    >
      <Pod podKey={podKey} style={styles.page}>
        <MobileHeading testID="choose-sim-header" />
        <StylableSection name={section} onFocusRefetch={refetchSims} marginTopSize="m">
          {plans.data?.map(({ plan, index }) => (
            <View key={plan.id} style={styles.tile}>
              <UtilityTile
                title={plan.friendlyName ?? ''}
                isTitlePII
                gradientStyle="mobilePrimaryGradient"
                iconComponent={
                  <ThemedIcon Icon={ChevronRight} size={24} state="default" testID="test-chevron" />
                }
                textContainerStyles={styles.texts}
                iconContainerStyles={styles.chevron}
                // The name is often that of a child, so report only the position.
                analyticsElement={`${to}-${index + 1}-to-esim`}
                onPress={() => openPage(plan.id)}
                testID={`sim-${index}-tile`}
              >
                <Text type="body2" isPII>
                  {plan.phoneNumber ?? ''}
                </Text>
                <Text type="screenHeading" style={styles.action}>
                  {tileHeading}
                </Text>
              </UtilityTile>
            </View>
          ))}
        </StylableSection>
      </Pod>
    </CmsModal>
  );
}

const createStyles = themed(({ spacing }) => ({
  page: { paddingHorizontal: spacing.m, paddingVertical: spacing.l },
  tile: { marginVertical: spacing.s },
  texts: { flex: 1 },
  chevron: { width: 24 },
  action: { marginTop: spacing.m },
}));
