import { registerPodSerial } from 'config/copy/homeWifi/installation';
import { CmsModal } from 'content/frames';
import { PodImage } from 'content/media';
import { Pod, PodSection, PodText } from 'content/pod';
import { useForm } from 'design/forms/useForm';
import { AboveKeyboard } from 'design/frames';
import { OutlinedTextInput } from 'design/inputs';
import { IconText } from 'design/tiles';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { Platform } from 'react-native';
import { useConfirmBeforeClosing } from '../../../network/opening';
import { useHubPage } from '../../../network/provider';
import { ModalForm } from '../../../network/views';
import { Headline } from '../../views/Headline';
import { RegisterButtons } from './RegisterButtons';
import {
  isComplete,
  isLettersAndDigits,
  SERIAL_NUMBER_MIN_LENGTH,
  serialNumberSchema,
} from './serialNumberSchema';
import { useRegisterPod } from './useRegisterPod';

/** Registers a Wi-Fi pod by the serial number on its label. */
export function RegisterPodSerial() {
  const { frame } = useHubPage();
  const exit = useConfirmBeforeClosing();
  const { values, errors, isValid, setValue } = useForm(serialNumberSchema, { serialNumber: '' });
  const registration = useRegisterPod(registerPodSerial);
  const register = () => registration.mutate(values);

  function type(text: string) {
    if (isLettersAndDigits(text)) setValue('serialNumber', text.toUpperCase());
  }

  return (
    <AboveKeyboard>
      <CmsModal
        {...frame}
        cmsKey={ScreenRegistry.CORV_REGISTER_POD_SERIAL_MODAL}
        trackedScreen={ScreenRegistry.CORV_POD_REGISTERED.analyticsKey}
        {...exit}
      >
        <Pod podKey=".pod" analyticsName={sections.registerPod} wiring={{ register }}>
          <ModalForm
            buttons={
              <RegisterButtons
                canRegister={isValid && isComplete(values.serialNumber)}
                isRegistering={registration.isPending}
              />
            }
          >
            <Headline testID="pod-register-serial-heading" />
            <PodText component="body" type="body2" center />
            <PodSection sectionKey="infoBanner.unplug">
              {({ getText }) => <IconText text={getText().body} />}
            </PodSection>
            <PodImage mediaIndex={0} resizeMode="contain" />
            <OutlinedTextInput
              title={registerPodSerial.serialNumberFieldText}
              value={values.serialNumber}
              onChangeText={type}
              maxLength={SERIAL_NUMBER_MIN_LENGTH}
              autoCapitalize="characters"
              autoCorrect={false}
              // On Android, only this keyboard type turns off suggestions.
              keyboardType={Platform.OS === 'android' ? 'visible-password' : 'default'}
              helpText={errors.serialNumber}
              state={errors.serialNumber ? 'error' : 'regular'}
              analyticsElement={elements.podSerialNumberInput}
            />
          </ModalForm>
        </Pod>
      </CmsModal>
    </AboveKeyboard>
  );
}
