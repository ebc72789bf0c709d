import { eSim } from 'config/copy/eSim';
import { PodButton } from 'content/buttons';
import { Pod, PodSection, PodText, SectionText } from 'content/pod';
import { Card } from 'design/cards';
import { Spacer } from 'design/frames';
import { themed, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import { asNumberedSteps } from '../flow/asNumberedSteps';
import { ESimSharePanel } from '../flow/ESimSharePanel';
import { useESimNavigation } from '../flow/useESimNavigation';
import { InstallESimModal, SeamlessEsimScreenNames } from './InstallESimModal';

const labels = eSim.manualInstall.sharePanel;

export function InstallManualEsimModal() {
  const styles = useThemedStyles(createStyles);
  const { goBack } = useESimNavigation();

  return (
    <InstallESimModal trackScreen={SeamlessEsimScreenNames.MANUAL_ACTIVATION_SCREEN}>
      {({ esimData }) => {
        const { smdpHostAddress, matchingId } = esimData?.availableSim ?? {};
        return (
          <Pod podKey=".manual" analyticsName={sections.eSimSeamlessActivation}>
            <View>
              <Card
                accessible={false}
                gradientStyle="mobilePrimaryInverted"
                innerStyle={styles.card}
                testID="install-manual-esim-card"
              >
                <PodText component="heading" type="heading3" center />
                <PodSection sectionKey=".steps">
                  <SectionText
                    {...asNumberedSteps}
                    additionalContainerStyles={styles.steps}
                    analyticsSection={sections.eSimSeamlessActivation}
                    analyticsElement={elements.seamlessActivationDeviceSupportCta}
                  />
                </PodSection>
                <ESimSharePanel
                  look="outlined"
                  title={labels.SMDPAddress}
                  body={smdpHostAddress ?? ''}
                  isSubtitlePII
                />
                <ESimSharePanel
                  look="outlined"
                  title={labels.activationCode}
                  body={matchingId ?? ''}
                  isSubtitlePII
                  isSharing={!!matchingId}
                  shareLabel={eSim.share.activationCode.accessibilityLabel}
                  analyticsElement={elements.seamlessActivationManualShareCta}
                />
                <PodSection sectionKey=".share">
                  <Spacer spacing="s" />
                  <SectionText component="body" type="body2" center />
                  <Spacer spacing="s" />
                </PodSection>
                <PodButton
                  ctaKey=".cta"
                  type="plain"
                  analyticsElement={elements.seamlessActivationQRInstallCta}
                  onPress={goBack}
                  testID="install-esim-modal-qr-button"
                />
              </Card>
            </View>
          </Pod>
        );
      }}
    </InstallESimModal>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  card: { backgroundColor: colors.grey5 },
  steps: { marginHorizontal: 0, marginTop: spacing.m },
}));
