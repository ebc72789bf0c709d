import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { CmsModal } from 'content/frames';
import { Pod, PodText } from 'content/pod';
import { useUserProductsStatusQuery } from 'core/operations/userProductsStatus.generated';
import { selectProductsCollection } from 'core/products';
import { Button } from 'design/buttons';
import { useForm } from 'design/forms/useForm';
import { AboveKeyboard } from 'design/frames';
import { useKeepSheetOpen } from 'design/frames/useKeepSheetOpen';
import { ExternalLink } from 'design/icons';
import { Section } from 'design/press';
import { SpinnerOverlayButton } from 'design/spinners/SpinnerOverlayButton';
import { elements, screens, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { isUnsettled } from '../../../network/changes';
import { useCorvNavigation } from '../../../network/opening';
import { HelpLink, ModalForm } from '../../../network/views';
import { useWifiCredentials } from '../useWifiCredentials';
import { useQuestions } from './useQuestions';
import { useSaveWifi } from './useSaveWifi';
import { WifiFields } from './WifiFields';
import { passwordSchema, ssidSchema } from './wifiRules';

const pageKey = ScreenNames.CORV_MANAGE_WIFI_SCREEN;
const schema = ssidSchema.concat(passwordSchema);
const texts = wifiSettings.manageWifi;

export function ManageWifiScreen() {
  const { goBack, isFocused } = useCorvNavigation();
  const products = useUserProductsStatusQuery({}, { select: selectProductsCollection });
  const credentials = useWifiCredentials();
  const { ssid = '', password = '' } = credentials.data ?? {};
  const form = useForm(schema, { ssid, password });
  useKeepSheetOpen(form.isDirty);

  const saving = useSaveWifi();
  const { askToSave, askToLeave } = useQuestions({
    hasHelp: !!products.data?.hasCorvaneHub,
    isResultUnknown: isUnsettled(saving),
  });
  const onSubmit = () => askToSave(() => saving.save(form.values));
  // The form may close under the question, because the change has been made.
  const leaveIfOpen = (leave: () => void) => () => isFocused() && leave();
  const onAbort = (leave = goBack) => (form.isDirty ? askToLeave(leaveIfOpen(leave)) : leave());

  const buttons = (
    <Section name={sections.changeWifiSettings}>
      <SpinnerOverlayButton
        text={texts.form.submitButtonTitle}
        activeText={texts.form.submitButtonInProgressTitle}
        isActive={saving.isPending}
        disabled={!form.isValid || !form.isDirty}
        analyticsElement={elements.saveChanges}
        onPress={onSubmit}
        testID="apply-manage-wifi-button"
      />
      <Button
        type="secondary"
        text={texts.form.cancelButtonTitle}
        analyticsElement={elements.cancel}
        onPress={() => onAbort()}
        testID="cancel-manage-wifi-button"
      />
    </Section>
  );

  return (
    <AboveKeyboard>
      <CmsModal
        cmsKey={pageKey}
        trackedScreen={screens.editWifiSettings}
        isLoading={credentials.isPending || products.isPending}
        onGoBackHandle={() => onAbort()}
        overrideClose={onAbort}
        testID="edit-wifi-settings-screen"
      >
        <Pod podKey={pageKey}>
          <ModalForm buttons={buttons}>
            <PodText component="sub_heading" type="body2" />
            <HelpLink
              ctaKey=".help"
              secondIcon={ExternalLink}
              webView={{ title: texts.helpTitle, testID: 'wifi-settings-help-modal' }}
              testID="wifi-settings-help-tile"
            />
            <WifiFields form={form} />
          </ModalForm>
        </Pod>
      </CmsModal>
    </AboveKeyboard>
  );
}
