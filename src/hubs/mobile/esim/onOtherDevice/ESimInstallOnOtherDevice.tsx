import { eSim } from 'config/copy/eSim';
import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod, PodSection, PodText, SectionText } from 'content/pod';
import { Card } from 'design/cards';
import { ModalWithHeader } from 'design/frames';
import { StylableSection } from 'design/press';
import { QrCode } from 'design/qrCode/QrCode';
import { LoadingSpinner } from 'design/spinners';
import { ErrorLayout } from 'design/status';
import { themed, useThemedStyles } from 'design/theme';
import { elements, screens, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { View } from 'react-native';
import { TrackedElement } from 'telemetry/analytics/TrackedElement';
import { asNumberedSteps } from '../flow/asNumberedSteps';
import type { PlanScreenProps } from '../flow/eSimParams';
import { MobileHeading } from '../flow/MobileHeading';
import { useESimNavigation } from '../flow/useESimNavigation';
import { usePrimaryEmail } from '../flow/usePrimaryEmail';
import { InstallationSupportEntryPoint } from './InstallationSupportEntryPoint';
import { cmsKey } from './installPage';
import { useQrCode } from './useQrCode';

const CODE_SIZE = 176;

export function ESimInstallOnOtherDevice({ route }: PlanScreenProps) {
  const { sid = '' } = route.params ?? {};
  const styles = useThemedStyles(createStyles);
  const { open, replaceFlow } = useESimNavigation();
  const email = usePrimaryEmail();
  const { qrCode, isLoading, isUnavailable, isFetching, refetch } = useQrCode(sid);

  const tryAgain = () =>
    sid
      ? refetch()
      : replaceFlow(ScreenNames.ESIM_MODAL, { screen: ScreenNames.CHOOSE_ESIM_TO_ACTIVATE });

  if (isUnavailable) {
    return (
      <ModalWithHeader isFirstScreen disableScroll backgroundColour={styles.white}>
        <ErrorLayout
          buttonText={eSim.installOnAnotherDevice.error.buttonText}
          buttonProps={{ disabled: email.isPending || isFetching }}
          onPress={tryAgain}
        />
      </ModalWithHeader>
    );
  }

  return (
    <CmsModal
      cmsKey={cmsKey}
      trackedScreen={screens.installOnAnotherDeviceESim}
      isFirstScreen
      isLoading={isLoading || email.isPending}
      isError={email.isLoadingError}
      error={email.error}
      retry={email.refetch}
      testID="e-sim-install-on-another-device"
    >
      <Pod
        podKey=".qr.code.install"
        fieldData={{ contactEmail: email.inMarkdown }}
        style={styles.page}
      >
        <MobileHeading center testID="header-text" />
        <PodText
          {...asNumberedSteps}
          additionalContainerStyles={styles.steps}
          isPII
          testID="body-text"
        />
        <View style={styles.place}>
          {qrCode ? (
            <TrackedElement name={elements.eSimQRCode}>
              <Card accessible={false} testID="qr-code">
                <QrCode value={qrCode} size={CODE_SIZE} label={eSim.qrCode.accessibilityLabel} />
              </Card>
            </TrackedElement>
          ) : (
            <LoadingSpinner animating />
          )}
        </View>
        <StylableSection name={sections.alert} style={styles.footer}>
          <PodSection sectionKey=".note" style={styles.note}>
            <SectionText component="body" type="body2" center testID="body-2-text" />
          </PodSection>
          <InstallationSupportEntryPoint />
          <PodButton
            ctaKey=".secondary"
            type="plain"
            analyticsElement={elements.eSimEnterDetailsManuallyEntry}
            onPress={() => open(ScreenNames.ESIM_MANUAL_INSTALL, { sid })}
            testID="enter-details-manually-cta"
          />
        </StylableSection>
      </Pod>
    </CmsModal>
  );
}

const createStyles = themed(({ borders, colors, spacing }) => ({
  white: { backgroundColor: colors.white },
  page: { gap: spacing.m, padding: spacing.l },
  steps: { margin: 0 },
  // As high as the card, so that the layout does not jump when the code appears.
  place: {
    alignItems: 'center',
    justifyContent: 'center',
    height: CODE_SIZE + 2 * spacing.l,
    marginBottom: spacing.s,
  },
  footer: { gap: spacing.sm },
  note: {
    padding: spacing.m,
    borderRadius: borders.borderRadius.regular,
    backgroundColor: colors.grey5,
  },
}));
