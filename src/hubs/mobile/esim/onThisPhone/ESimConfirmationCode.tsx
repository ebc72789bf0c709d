import { eSim } from 'config/copy/eSim';
import { CmsModal } from 'content/frames';
import { Pod, PodText } from 'content/pod';
import { useForm } from 'design/forms/useForm';
import { AboveKeyboard } from 'design/frames';
import { useKeepSheetOpen } from 'design/frames/useKeepSheetOpen';
import { OutlinedTextInput } from 'design/inputs';
import { SpinnerOverlayButton } from 'design/spinners';
import { textStyles, themed, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { removeNonNumerical } from 'helpers/text';
import { useState } from 'react';
import { View } from 'react-native';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { type SimPosition, withSimPosition } from '../../shared/simPosition';
import { getESimModalTitle } from '../flow/getESimModalTitle';
import { SupportTile } from '../flow/SupportTile';
import { usePrimaryEmail } from '../flow/usePrimaryEmail';
import { CONFIRMATION_CODE_LENGTH, esimConfirmationCodeValidationSchema } from './confirmationCode';
import { type ESimProfile, useInstallOnThisPhone } from './useInstallOnThisPhone';

type Props = { route: { params?: ESimProfile & { simPosition?: SimPosition } } };

const entry = ScreenRegistry.ESIM_CONFIRMATION_CODE_SCREEN;
const podKey = '.confirmation.code';
const section = sections.eSimInstallationEmailActivationCode;

export function ESimConfirmationCode({ route }: Props) {
  const { simPosition, ...profile } = route.params ?? {};
  const { friendlyName = '' } = profile;
  const styles = useThemedStyles(createStyles);
  const { trackPress } = useAnalytics();
  const email = usePrimaryEmail();

  const form = useForm(esimConfirmationCodeValidationSchema, { confirmationCode: '' });
  useKeepSheetOpen(form.isDirty);
  // False until the first press of Next, so that no error appears while the customer is typing.
  const [isTouched, setIsTouched] = useState(false);
  const error = isTouched ? form.errors.confirmationCode : undefined;

  const { canUseInAppConfirmation, isActive, install } = useInstallOnThisPhone(
    profile,
    form.values.confirmationCode,
  );

  function next() {
    setIsTouched(true);
    form.check();
    if (form.isValid || !canUseInAppConfirmation) install();
    else trackPress(section, elements.pleaseEnterActivationCode);
  }

  return (
    <AboveKeyboard>
      <CmsModal
        cmsKey={entry}
        title={getESimModalTitle(friendlyName)}
        isTitlePII
        trackedScreen={withSimPosition(entry.analyticsKey, simPosition)}
        isLoading={email.isPending}
        isError={email.isLoadingError}
        error={email.error}
        retry={email.refetch}
        testID="confirmation-code-screen"
      >
        <Pod
          podKey={podKey}
          analyticsName={section}
          fieldData={{ friendlyName }}
          style={styles.page}
        >
          {({ getCtaText, getCtaURL }) => (
            <>
              <View style={styles.form}>
                <PodText component="heading" type="body1" bold isPII />
                <PodText
                  component={canUseInAppConfirmation ? 'sub_heading' : 'disclaimer'}
                  type="screenSubHeading"
                />
                <Pod podKey={podKey} fieldData={{ email: email.inMarkdown }}>
                  <PodText
                    component="body"
                    type="markdown"
                    additionalStyles={textStyles.screenSubHeading}
                    additionalContainerStyles={styles.flush}
                    isPII
                  />
                </Pod>
                {canUseInAppConfirmation && (
                  <OutlinedTextInput
                    title={eSim.confirmationCode.inputTitle}
                    value={form.values.confirmationCode}
                    // `maxLength` would cut a pasted text before its digits are picked out.
                    onChangeText={(text) =>
                      form.setValue(
                        'confirmationCode',
                        removeNonNumerical(text).slice(0, CONFIRMATION_CODE_LENGTH),
                      )
                    }
                    onSubmitEditing={next}
                    keyboardType="number-pad"
                    // Without it, an iPhone's number pad has no key that submits.
                    returnKeyType="next"
                    autoComplete="one-time-code"
                    state={error ? 'error' : 'regular'}
                    helpText={error}
                    testID="confirmation-code-input"
                  />
                )}
                <SupportTile
                  text={getCtaText('.installation-support')}
                  url={getCtaURL('.installation-support')}
                  analyticsElement={elements.needInstallationSupport}
                  testID="esim-installation-support"
                />
              </View>
              <SpinnerOverlayButton
                text={getCtaText('.ctaNext')}
                activeText={getCtaText('.ctaInstalling')}
                isActive={isActive}
                transparentOverlay
                analyticsElement={elements.next}
                containerStyle={styles.button}
                onPress={next}
                testID="next-button"
              />
            </>
          )}
        </Pod>
      </CmsModal>
    </AboveKeyboard>
  );
}

const createStyles = themed(({ spacing }) => ({
  page: { flexGrow: 1, gap: spacing.l, padding: spacing.l },
  form: { flexGrow: 1, gap: spacing.m },
  flush: { margin: 0 },
  button: { marginHorizontal: 0 },
}));
