import { mobile } from 'config/copy/mobile';
import { CmsScreenWithHeader } from 'content/frames';
import { useAppSelector } from 'core/store';
import { selectUser } from 'core/store/userSlice';
import { Pieces } from 'design/lists/Rows';
import { elements, hubs, screens, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { Platform, View } from 'react-native';
import { useHubReport } from 'telemetry/analytics/useHubReport';
import { AlreadyACustomer } from './AlreadyACustomer';
import { CoverageChecker } from './CoverageChecker';
import { Deal, type DealVariant } from './Deal';
import { ProspectHero } from './ProspectHero';
import { Questions, ReasonsToBuy, SmallPrint } from './textSections';

const { name, cmsKey } = ScreenRegistry.PROJECT_TANDEM;

function useDealVariant(): DealVariant {
  const hasPurchasedDeal = useAppSelector(({ tandemPossible }) => tandemPossible.hasPurchasedDeal);
  if (hasPurchasedDeal) return 'accessories';
  return Platform.OS === 'ios' ? 'ios' : 'android';
}

/** The Mobile tab for people who do not have mobile yet. */
export function ProjectTandem() {
  const { isUKCustomer, isRoiCustomer, isAuthenticated } = useAppSelector(selectUser);
  const variant = useDealVariant();

  const deal = { analyticsElement: `${variant}-${elements.default}` };
  useHubReport(hubs.mobile, screens.mobileProspectProjectTandem, {
    tiles: [{ key: sections.mobileDeal, value: deal }],
  });

  return (
    <CmsScreenWithHeader
      cmsKey={cmsKey}
      title={mobile.title}
      profilerId={name}
      fullPage
      testID="project-tandem"
    >
      <View>
        <Pieces>
          <ProspectHero />
          <Deal variant={variant} />
          <ReasonsToBuy />
          {isAuthenticated && isUKCustomer && <AlreadyACustomer />}
          {isAuthenticated && isRoiCustomer && <CoverageChecker />}
          <Questions />
          <SmallPrint />
        </Pieces>
      </View>
    </CmsScreenWithHeader>
  );
}
