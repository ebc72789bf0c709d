import { eSim } from 'config/copy/eSim';
import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod, PodSection, PodText, SectionText } from 'content/pod';
import { Section, StylableSection } from 'design/press';
import { textStyles, themed, useThemedStyles } from 'design/theme';
import { elements, screens, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { asNumberedSteps } from '../flow/asNumberedSteps';
import { ESimSharePanel } from '../flow/ESimSharePanel';
import type { PlanScreenProps } from '../flow/eSimParams';
import { useESimPlan } from '../flow/eSimPlans';
import { MobileHeading } from '../flow/MobileHeading';
import { useESimNavigation } from '../flow/useESimNavigation';
import { InstallationSupportEntryPoint } from './InstallationSupportEntryPoint';
import { cmsKey } from './installPage';
import { pollForQrCode } from './useQrCode';

const labels = eSim.manualInstall.sharePanel;

export function ESimManualInstall({ route }: PlanScreenProps) {
  const { sid = '' } = route.params ?? {};
  const styles = useThemedStyles(createStyles);
  const { open } = useESimNavigation();
  const plan = useESimPlan(sid, { refetchInterval: pollForQrCode });
  const { smdpHostAddress, qrCode } = plan.data?.sim ?? {};

  return (
    <CmsModal
      cmsKey={cmsKey}
      trackedScreen={screens.manualESimInstall}
      isLoading={plan.isEnabled && plan.isPending}
      isError={plan.isLoadingError}
      error={plan.error}
      retry={plan.isEnabled ? plan.refetch : undefined}
      testID="e-sim-manual-install"
    >
      <Pod podKey=".manual.installation" style={styles.page}>
        <MobileHeading center testID="e-sim-activated-header" />
        <PodText
          {...asNumberedSteps}
          additionalContainerStyles={styles.steps}
          analyticsSection={sections.eSimManualInstallNextSteps}
          testID="e-sim-manual-install-markdown"
        />
        <Section name={sections.eSimManualInstallSharePanels}>
          {!!smdpHostAddress && (
            <ESimSharePanel
              title={labels.SMDPAddress}
              body={smdpHostAddress}
              isSubtitlePII
              testID="smdp-address"
            />
          )}
          {!!qrCode && (
            <ESimSharePanel
              title={labels.activationCode}
              body={qrCode}
              isSubtitlePII
              isSharing
              analyticsElement={elements.eSimShareActivationCodeAction}
              testID="activation-code"
            />
          )}
        </Section>
        <PodSection sectionKey=".important-note" style={styles.note}>
          <SectionText
            component="body"
            type="markdown"
            additionalStyles={textStyles.body2}
            additionalContainerStyles={styles.flush}
          />
        </PodSection>
        <StylableSection name={sections.eSimManualInstallButtons} style={styles.footer}>
          <InstallationSupportEntryPoint />
          <PodButton
            ctaKey=".cta"
            type="plain"
            analyticsElement={elements.eSimUseQRCodeEntry}
            onPress={() => open(ScreenNames.ESIM_INSTALL_ON_OTHER_DEVICE_SCREEN, { sid })}
          />
        </StylableSection>
      </Pod>
    </CmsModal>
  );
}

const createStyles = themed(({ spacing }) => ({
  page: { flexGrow: 1, padding: spacing.l },
  steps: { marginHorizontal: 0, marginVertical: spacing.m },
  note: { flexGrow: 1, marginBottom: spacing.m },
  flush: { margin: 0 },
  footer: { gap: spacing.sm },
}));
