import { CmsModal } from 'content/frames';
import { PodVideo } from 'content/media/PodVideo';
import { Pod, PodText } from 'content/pod';
import type { ContentPod } from 'core/content';
import { useTrackedUserProducts } from 'core/customer/useTrackedUserProducts';
import { StylableSection } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { screens, sections } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import { AdditionalInformation } from './AdditionalInformation';
import { BillButtons } from './BillButtons';
import { getPortfolioKey, keys, readVariant } from './explanation';
import { InformationStepTile } from './InformationStepTile';

/** Explains the first bill to customers who have not received one yet. */
export function BillFluctuationModal() {
  const styles = useThemedStyles(createStyles);
  const { data, isLoading } = useTrackedUserProducts();
  const portfolioKey = getPortfolioKey(data?.portfolio);

  function renderPod(pod: ContentPod, place: number, pods: ContentPod[]) {
    const { iconURL, ...texts } = readVariant(pod, portfolioKey);
    const section = { showGutter: true, marginTopSize: 'm' } as const;

    switch (pod.key) {
      case keys.step: {
        const step = pods.filter(({ key }) => key === keys.step).indexOf(pod) + 1;
        return (
          <StylableSection key={place} name={sections.billFluctuationStep} {...section}>
            <InformationStepTile step={step} {...texts} />
          </StylableSection>
        );
      }
      case keys.information:
        return (
          <StylableSection
            key={place}
            name={sections.billFluctuationAdditionalInformation}
            {...section}
          >
            <AdditionalInformation iconURL={iconURL} text={texts.body} />
          </StylableSection>
        );
      case keys.buttons:
        return (
          <StylableSection key={place} name={sections.billFluctuationCTA} style={styles.buttons}>
            <BillButtons ctas={pod.cta} />
          </StylableSection>
        );
      default:
        return null;
    }
  }

  return (
    <CmsModal
      cmsKey="zuviz3.billFluctuationModal"
      trackedScreen={screens.billFluctuation}
      isLoading={isLoading}
      isFirstScreen
    >
      {({ getPods }) => (
        <View style={styles.page}>
          <Pod podKey={keys.header}>
            <PodVideo mediaKey="zuviz3.viewYourBills.firstBill" paused style={styles.video} />
            <StylableSection name={sections.hero} showGutter marginTopSize="l">
              <PodText component="heading" type="body1" />
            </StylableSection>
          </Pod>
          {getPods().map(renderPod)}
        </View>
      )}
    </CmsModal>
  );
}

const createStyles = themed(({ spacing }) => ({
  page: { paddingBottom: spacing.l },
  video: { height: 210 },
  buttons: { marginTop: spacing.m, marginHorizontal: spacing.m },
}));
