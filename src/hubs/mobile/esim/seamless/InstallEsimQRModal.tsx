import { eSim } from 'config/copy/eSim';
import { SectionButton } from 'content/buttons';
import { Pod, PodSection, SectionText } from 'content/pod';
import { Card } from 'design/cards';
import { Spacer } from 'design/frames';
import { QrCode } from 'design/qrCode/QrCode';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { View } from 'react-native';
import type { ESimPlan } from '../flow/eSimPlans';
import { useESimNavigation } from '../flow/useESimNavigation';
import { InstallESimModal, SeamlessEsimScreenNames } from './InstallESimModal';
import { tryOpenInBrowser } from './tryOpenInBrowser';

export function InstallEsimQRModal() {
  const { open } = useESimNavigation();

  return (
    <InstallESimModal trackScreen={SeamlessEsimScreenNames.QR_CODE_ACTIVATION_SCREEN}>
      {({ sid, esimData, simPosition }) => {
        const sim = esimData?.availableSim;
        return (
          <Pod podKey=".qr" analyticsName={sections.eSimSeamlessActivation}>
            <View>
              <Card
                accessible={false}
                gradientStyle="mobilePrimaryInverted"
                header={sim?.qrCode ? <DatedCode {...sim} /> : undefined}
                testID="install-esim-qr-card"
              >
                <PodSection sectionKey=".install">
                  <Spacer spacing="s" />
                  <SectionText component="heading" type="heading3" center />
                  <Spacer />
                  <SectionText component="body" type="body2" center />
                  <SectionButton
                    ctaKey=".cta"
                    type="plain"
                    analyticsElement={elements.seamlessActivationManualInstallCta}
                    onPress={() =>
                      open(ScreenNames.SEAMLESS_ACTIVATION_MANUAL, { sid, simPosition })
                    }
                    testID="install-esim-qr-modal-manual-install-button"
                  />
                </PodSection>
                <PodSection sectionKey=".confirmation">
                  <SectionText component="body" type="body2" center bold />
                </PodSection>
                <PodSection sectionKey=".havingTrouble">
                  <SectionButton
                    ctaKey=".cta"
                    type="plain"
                    analyticsElement={elements.seamlessActivationHavingTroubleCta}
                    onPress={() => open(ScreenNames.SEAMLESS_ACTIVATION_HELP, { sid })}
                    testID="install-esim-qr-modal-having-trouble-button"
                  />
                </PodSection>
                <PodSection sectionKey=".deviceSupport">
                  <SectionButton
                    ctaKey=".cta"
                    type="plain"
                    analyticsElement={elements.seamlessActivationDeviceSupportCta}
                    onPress={tryOpenInBrowser}
                    testID="install-esim-qr-modal-device-support-button"
                  />
                </PodSection>
              </Card>
            </View>
          </Pod>
        );
      }}
    </InstallESimModal>
  );
}

function DatedCode({ qrCode, fulfilmentDate }: NonNullable<ESimPlan['availableSim']>) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.block} testID="install-esim-qr-modal-qr-code">
      <View
        accessible
        role="img"
        aria-label={eSim.qrCode.generatedOn(fulfilmentDate ?? '')}
        style={styles.box}
      >
        <QrCode value={qrCode ?? ''} size={110} />
        <Text type="body2" center>
          {fulfilmentDate}
        </Text>
      </View>
    </View>
  );
}

const createStyles = themed(({ borders, colors, shadows, spacing }) => ({
  block: { alignItems: 'center' },
  box: {
    gap: spacing.s,
    padding: spacing.sm,
    borderRadius: borders.borderRadius.regular,
    ...shadows.tile,
    backgroundColor: colors.white,
  },
}));
