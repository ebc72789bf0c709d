import { devicePrioritisation as texts } from 'config/copy/homeWifi/pause';
import { CmsModal } from 'content/frames';
import { Pod, PodText } from 'content/pod';
import { Section } from 'design/press';
import { SpinnerOverlayButton } from 'design/spinners';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { useState } from 'react';
import { useHubPage } from '../../../network/provider';
import { HelpLink } from '../../../network/views';
import { ModalForm } from '../../../network/views/ModalForm';
import { usePrioritiseDeviceNavigationChecks } from '../usePrioritiseDeviceNavigationChecks';
import { DeviceSelection } from './DeviceSelection';
import { useDeviceChoices } from './useDeviceChoices';

const withDevices = {
  entry: ScreenRegistry.CORV_SELECT_DEVICE_TO_PRIORITISE,
  helpSection: sections.devicePriorityHelp,
};
const withoutDevices = {
  entry: ScreenRegistry.CORV_SELECT_DEVICE_TO_PRIORITISE_NO_DEVICE_FOUND,
  helpSection: sections.noDeviceForPrioritisation,
};

export function SelectDeviceToPrioritise() {
  const { hub, frame } = useHubPage();
  const choices = useDeviceChoices(hub);
  const [selectedValue, setSelectedValue] = useState('');
  const [displayError, setDisplayError] = useState(false);

  const hasNoDevices = !!hub && choices.options.length === 0;
  const { entry, helpSection } = hasNoDevices ? withoutDevices : withDevices;
  const device = selectedValue ? hub?.findDeviceByMacAddress(selectedValue) : undefined;
  const { checkAndContinue, isFetching } = usePrioritiseDeviceNavigationChecks({
    macAddress: selectedValue,
    groupReference: device?.group?.reference ?? '',
    criteria: device,
  });

  function select(macAddress: string) {
    setDisplayError(false);
    setSelectedValue(macAddress);
  }
  const handleNavigation = () => (device ? checkAndContinue() : setDisplayError(true));

  const next = (
    <Section name={sections.devicePrioritySelection}>
      <SpinnerOverlayButton
        text={texts.next}
        activeText={texts.next}
        isActive={isFetching}
        analyticsElement={elements.next}
        onPress={handleNavigation}
        testID="device-prioritisation-next-btn"
      />
    </Section>
  );

  return (
    <CmsModal {...frame} cmsKey={entry}>
      <Pod podKey=".prioritiseDevice.pod">
        <ModalForm buttons={!hasNoDevices && next}>
          <PodText component="body" type="body1Secondary" />
          <Section name={helpSection}>
            <HelpLink
              ctaKey=".learnMore"
              analyticsElement={elements.learnMoreAboutDevicePriority}
              webView={{ title: texts.webPageTitles.learnMore, testID: 'learn-more-webview' }}
              testID="learn-more-btn"
            />
          </Section>
          <DeviceSelection
            {...choices}
            selectedValue={selectedValue}
            onValueChange={select}
            displayError={displayError}
          />
        </ModalForm>
      </Pod>
    </CmsModal>
  );
}
