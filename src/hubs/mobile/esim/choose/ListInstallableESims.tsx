import { useNavigation } from '@react-navigation/native';
import { eSim } from 'config/copy/eSim';
import { CmsModal } from 'content/frames';
import { Pod, PodText } from 'content/pod';
import { ESimFulfilmentMethod, SimType } from 'core/gateway/schema';
import { toESimInstallation } from 'core/mobile/toESimInstallation';
import type { ESimQuery } from 'core/operations/mobile/eSim.generated';
import { StylableSection } from 'design/press';
import { CSMaskWrapper } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { ProductSettingsTile } from 'design/tiles';
import { sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { AVAILABLE_FOR_INSTALLATION } from '../../shared/Plan';
import { getPlans } from '../../shared/partialResponses';
import { type ESimPlan, inAnyStatus, useESims } from '../flow/eSimPlans';

const isInstallable = ({ availableSim: sim }: ESimPlan) =>
  sim?.status === AVAILABLE_FOR_INSTALLATION &&
  sim.type === SimType.ESim &&
  sim.fulfilmentMethod === ESimFulfilmentMethod.Seamless;

const selectInstallable = (response: ESimQuery) => getPlans(response).filter(isInstallable);

const describe = ({ phoneNumber, dataPlans }: ESimPlan) =>
  phoneNumber || eSim.allowancePlan(dataPlans?.[0]?.baseAllowance ?? '');

export function ListInstallableESims() {
  const styles = useThemedStyles(createStyles);
  const navigation = useNavigation();
  const plans = useESims(inAnyStatus(null), { select: selectInstallable });
  const onPressListItem = (sid: string) => navigation.navigate(...toESimInstallation({ sid }));

  return (
    <CmsModal
      cmsKey={ScreenRegistry.ESIM_LIST_INSTALLABLE_SCREEN}
      isLoading={plans.isPending}
      isError={plans.isLoadingError}
      error={plans.error}
      retry={plans.refetch}
    >
      <Pod podKey=".content" style={styles.page}>
        {({ getMediaUrl }) => (
          <>
            <PodText component="heading" type="heading3" />
            <StylableSection name={sections.sims} marginTopSize="m">
              {plans.data?.map((plan, index) => (
                <CSMaskWrapper key={plan.id} isPII>
                  <ProductSettingsTile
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
                </CSMaskWrapper>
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
