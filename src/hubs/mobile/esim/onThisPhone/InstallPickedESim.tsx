import { CmsModal } from 'content/frames';
import { PodImage } from 'content/media';
import { Pod, PodText } from 'content/pod';
import { FAST_IMAGE_DEFAULT_ASPECT_RATIO } from 'design/images';
import { StylableSection } from 'design/press';
import { SpinnerOverlayButton } from 'design/spinners';
import { themed, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { withSimPosition } from '../../shared/simPosition';
import type { PlanScreenProps } from '../flow/eSimParams';
import { useESimPlan } from '../flow/eSimPlans';
import { getESimModalTitle } from '../flow/getESimModalTitle';
import { useESimNavigation } from '../flow/useESimNavigation';
import { useReadESim } from '../flow/useReadESim';
import { toInstallationCodes } from './activationCodes';
import { useESimSupport } from './useESimSupport';

const entry = ScreenRegistry.ESIM_INSTALL_PICKED_ESIM_SCREEN;

/** Asks whether to install the eSIM on this phone or on another device. */
export function InstallPickedESim({ route }: PlanScreenProps) {
  const { sid = '', simPosition = 0 } = route.params ?? {};
  const styles = useThemedStyles(createStyles);
  const { open, goBack, isFocused } = useESimNavigation();
  const plan = useESimPlan(sid);
  const checkSupport = useESimSupport();
  const readESim = useReadESim(plan);
  const friendlyName = plan.data?.friendlyName ?? '';

  async function navigateToConfirmationCodeScreen() {
    const current = (await checkSupport()) && (await readESim());
    // The customer can leave while the app is asking.
    if (!current || !isFocused()) return;
    open(ScreenNames.ESIM_CONFIRMATION_CODE_SCREEN, {
      sid,
      friendlyName,
      simPosition,
      ...toInstallationCodes(current.availableSim),
    });
  }

  async function navigateToQrScreen() {
    const current = await readESim();
    if (current && isFocused()) open(ScreenNames.SEAMLESS_ACTIVATION_QR, { sid, simPosition });
  }

  return (
    <CmsModal
      cmsKey={entry}
      title={getESimModalTitle(friendlyName)}
      isTitlePII
      trackedScreen={withSimPosition(entry.analyticsKey, simPosition)}
      isLoading={plan.isEnabled && plan.isPending}
      isError={!plan.data}
      error={plan.error}
      // Without a plan id, there is nothing to refetch, so the retry button goes back.
      retry={sid ? plan.refetch : goBack}
    >
      <Pod podKey=".decision.screen" fieldData={{ friendlyName }} style={styles.page}>
        {({ getCtaText }) => (
          <>
            <View style={styles.question}>
              <View style={styles.picture}>
                <PodImage
                  mediaKey=".media"
                  aspectRatio={FAST_IMAGE_DEFAULT_ASPECT_RATIO}
                  resizeMode="contain"
                  testID="esim-decision-icon"
                />
              </View>
              <PodText
                component="body"
                type="display6"
                center
                isPII
                testID="decision-description"
              />
            </View>
            <StylableSection name={sections.eSimInstallationDecision}>
              <OpeningButton
                text={getCtaText('.install.onThisDevice')}
                analyticsElement={elements.installOnThisDevice}
                onPress={navigateToConfirmationCodeScreen}
                testID="e-sim-install-on-this-device"
              />
              <OpeningButton
                type="secondary"
                text={getCtaText('.install.onAnotherDevice')}
                analyticsElement={elements.installOnAnotherDevice}
                onPress={navigateToQrScreen}
                testID="e-sim-install-on-another-device"
              />
            </StylableSection>
          </>
        )}
      </Pod>
    </CmsModal>
  );
}

type OpeningButtonProps = Omit<
  ComponentProps<typeof SpinnerOverlayButton>,
  'isActive' | 'activeText' | 'onPress'
> & { onPress: () => Promise<void> };

/** Shows a spinner until the next screen can open. */
function OpeningButton({ text, onPress, ...button }: OpeningButtonProps) {
  const [isActive, setIsActive] = useState(false);
  return (
    <SpinnerOverlayButton
      {...button}
      text={text}
      activeText={text}
      isActive={isActive}
      transparentOverlay
      onPress={() => {
        setIsActive(true);
        onPress().finally(() => setIsActive(false));
      }}
    />
  );
}

const createStyles = themed(({ spacing }) => ({
  page: { flexGrow: 1, paddingHorizontal: spacing.m, paddingVertical: spacing.l },
  question: { flexGrow: 1, justifyContent: 'center', gap: spacing.l, padding: spacing.m },
  picture: { alignSelf: 'center', width: '50%' },
}));
