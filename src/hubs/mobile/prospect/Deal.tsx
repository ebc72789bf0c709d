import { useNavigation } from '@react-navigation/native';
import { mobile } from 'config/copy/mobile';
import { Pod, PodSection } from 'content/pod';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { CmsDealCard } from './CmsDealCard';

export type DealVariant = 'ios' | 'android' | 'accessories';

const texts = mobile.prospect.projectTandem;
const testID = 'project-tandem-deal-card';

/** Shows a deal for the customer's type of phone, or accessories once they have bought a deal. */
export function Deal({ variant }: { variant: DealVariant }) {
  const { navigate } = useNavigation();

  const openDeal = (url: string) =>
    navigate(ScreenNames.WEB_VIEW_MODAL, {
      title: variant === 'accessories' ? texts.mobileAccessories : texts.mobileDeals,
      url,
      testID,
      monitorMobileDealPurchase: true,
    });

  return (
    <Pod podKey=".deal" analyticsName={sections.mobileDeal} marginTopSize="3xl" showGutter>
      <PodSection sectionKey={`.${variant}.active`}>
        {({ getMedia }) => (
          <CmsDealCard
            ctaKey="zuviz3.mobile.prospect.project.tandem.deal.cta"
            image={getMedia('zuviz3.mobile.prospect.project.tandem.deal.media')}
            analyticsElement={elements.projectTandemDealCard}
            onPress={openDeal}
            testID={testID}
          />
        )}
      </PodSection>
    </Pod>
  );
}
