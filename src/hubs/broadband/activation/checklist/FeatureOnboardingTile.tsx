import { ProgressCard } from 'content/controls/ProgressCard';
import { usePodAlert } from 'content/pod/usePodAlert';
import { useTimeDependentCorvane } from 'core/homeWifi/useCorvane';
import { StylableSection } from 'design/press';
import { LoadingSpinner } from 'design/spinners/LoadingSpinner';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { useCorvNavigation } from '../../network/opening';
import { useDismissSetUp } from './useDismissSetUp';
import { useSetUpProgress } from './useSetUpProgress';

const alertKey = `${ScreenRegistry.BROADBAND_HUB_SCREEN.cmsKey}.featureOnboardingTileAlert`;

/** Shows the set-up progress on the Broadband tab during the first days with a new hub. */
export function FeatureOnboardingTile() {
  const { modalNav } = useCorvNavigation();
  const { isFeatureOnboardingAvailable } = useTimeDependentCorvane();
  const { progress, isComplete, isLoading } = useSetUpProgress();
  const dismiss = useDismissSetUp();
  const ask = usePodAlert();

  if (isComplete || !isFeatureOnboardingAvailable) return null;
  if (isLoading) return <LoadingSpinner animating={false} />;

  return (
    <StylableSection
      name={sections.featureOnboardingTile}
      showGutter
      marginTopSize="l"
      testID="feature-onboarding-tile"
    >
      <ProgressCard
        podKey=".featureOnboardingTile"
        progress={progress}
        onPress={() => modalNav({ screen: ScreenNames.CORV_RESUME_FEATURE_ONBOARDING_SET_UP })}
        onClose={() => ask(alertKey, dismiss, sections.featureOnboardingTileAlert)}
      />
    </StylableSection>
  );
}
