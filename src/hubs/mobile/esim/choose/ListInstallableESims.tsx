import { useNavigation } from '@react-navigation/native';
import { eSim } from 'config/copy/eSim';
import { KovaRemoteConfig } from 'config/remote';
import { CmsModal } from 'content/frames';
import { Pod, PodText } from 'content/pod';
import { ESimFulfilmentMethod, SimType } from 'core/gateway/schema';
import { type ESimQuery, useESimQuery } from 'core/operations/eSim.generated';
import { StylableSection } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { ProductSettingsTile } from 'design/tiles';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { isDefined } from 'helpers/values';
import { type ESimPlan, inAnyStatus, selectPlans } from '../flow/eSimPlans';

const isInstallable = ({ availableSim: sim }: ESimPlan) =>
  sim?.status === 'AVAILABLE_FOR_INSTALLATION' &&
  sim.type === SimType.ESim &&
  sim.fulfilmentMethod === ESimFulfilmentMethod.Seamless;

const selectInstallable = (answer: ESimQuery) =>
  selectPlans(answer)?.filter(isDefined).filter(isInstallable);

const describe = ({ phoneNumber, dataPlans }: ESimPlan) =>
  phoneNumber || eSim.allowancePlan(dataPlans?.[0]?.baseAllowance ?? '');

export function ListInstallableESims() {
  const styles = useThemedStyles(createStyles);
  const navigation = useNavigation();
  const plans = useESimQuery(inAnyStatus(null), { select: selectInstallable });

  // A link opens this list outside the flow, so the flow is named.
  const onPressListItem = (sid: string) =>
    navigation.navigate(ScreenNames.ESIM_MODAL, {
      screen: KovaRemoteConfig.FEATURE_FLAG_ENABLE_NATIVE_SEAMLESS_ESIM_INSTALLATION
        ? ScreenNames.ESIM_INSTALL_PICKED_ESIM_SCREEN
        : ScreenNames.SEAMLESS_ACTIVATION_QR,
      params: { sid },
      pop: true,
    });

  return (
    <CmsModal
      cmsKey={ScreenRegistry.ESIM_LIST_INSTALLABLE_SCREEN}
      isLoading={plans.isPending}
      isError={plans.isLoadingError}
      retry={plans.refetch}
    >
      <Pod podKey=".content" style={styles.page}>
        {({ getMediaUrl }) => (
          <>
            <PodText component="heading" type="heading3" />
            <StylableSection name={sections.sims} marginTopSize="m">
              {plans.data?.map((plan, index) => (
                <ProductSettingsTile
                  key={plan.id}
                  image={{ uri: getMediaUrl('zuviz3.esim') }}
                  resizeMode="contain"
                  title={plan.friendlyName ?? ''}
                  titleTextType="body1"
                  subtitle={describe(plan)}
                  subtitleTextType="body2"
                  marginVertical="s"
                  textContainerStyle={styles.texts}
                  iconSize={32}
                  onPress={() => onPressListItem(plan.id ?? '')}
                  testID={`esim-tile-${index}`}
                />
              ))}
            </StylableSection>
          </>
        )}
      </Pod>
    </CmsModal>
  );
}

const createStyles = themed(({ spacing }) => ({
  page: { padding: spacing.l },
  texts: { gap: spacing.xs },
}));
