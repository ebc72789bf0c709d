import { selectPodSerial } from 'config/copy/homeWifi/installation';
import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod, PodSection, PodText } from 'content/pod';
import { RadioList } from 'design/choices';
import { IconText } from 'design/tiles';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { useState } from 'react';
import { useHubPage } from '../../../network/provider';
import { ModalForm } from '../../../network/views';
import { Headline } from '../../views/Headline';
import { RegisterButtons } from './RegisterButtons';
import { usePodSerialNumbers } from './usePodSerialNumbers';
import { useRegisterPod } from './useRegisterPod';

/** Registers one of the Wi-Fi pods that the customer has ordered. */
export function SelectPodSerial() {
  const { frame } = useHubPage();
  const { serialNumbers } = usePodSerialNumbers();
  const [serialNumber, setSerialNumber] = useState('');
  const registration = useRegisterPod(selectPodSerial);
  const register = () => registration.mutate({ serialNumber });

  return (
    <CmsModal {...frame} cmsKey={ScreenRegistry.CORV_SELECT_POD_SERIAL_MODAL}>
      <Pod podKey=".pod" analyticsName={sections.registerPod} wiring={{ register }}>
        {({ getText }) => (
          <ModalForm
            buttons={
              <RegisterButtons
                canRegister={!!serialNumber}
                isRegistering={registration.isPending}
              />
            }
          >
            <Headline testID="pod-select-serial-heading" />
            <PodText component="body" type="body2" center />
            <PodSection sectionKey="infoBanner.placement">
              {({ getText }) => <IconText text={getText().body} textType="body3" />}
            </PodSection>
            <RadioList
              accessibilityLabel={getText().heading}
              data={serialNumbers.map((value) => ({ title: value, value }))}
              selectedValue={serialNumber}
              onValueChange={setSerialNumber}
              truncateList
              isListItemPII
              analyticsElement={elements.podSerialNumberInput}
              testID="select-serial-number"
            />
            <PodButton ctaKey="manual" type="plain" analyticsElement={elements.connectManually} />
          </ModalForm>
        )}
      </Pod>
    </CmsModal>
  );
}
