import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod } from 'content/pod';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { useCorvNavigation } from '../../../network/opening';
import { useCorvContext } from '../../../network/provider';
import type { WithParams } from '../params';
import { usePrioritiseDeviceNavigationChecks } from '../usePrioritiseDeviceNavigationChecks';
import { PriorityPitch } from './PriorityPitch';

/** Passed only if the flow was opened from a device's page. */
type Params = {
  deviceMacAddress?: string;
  isConnectedToExtender?: boolean;
  isDowntimeActive?: boolean;
};

/** Shown to customers who have never prioritised a device. */
export function IntroducingDevicePrioritisation({ route }: WithParams<Params>) {
  const { deviceMacAddress, ...criteria } = route.params ?? {};
  const { navigate } = useCorvNavigation();
  const { hub } = useCorvContext();
  const { checkAndContinue, isFetching } = usePrioritiseDeviceNavigationChecks({
    macAddress: deviceMacAddress,
    groupReference: hub?.findDeviceByMacAddress(deviceMacAddress)?.group?.reference,
    criteria,
  });

  const handleButtonPress = () =>
    deviceMacAddress ? checkAndContinue() : navigate(ScreenNames.CORV_SELECT_DEVICE_TO_PRIORITISE);

  return (
    <CmsModal cmsKey={ScreenRegistry.CORV_INTRODUCING_DEVICE_PRIORITISATION} isFirstScreen>
      <Pod podKey=".introduction.pod" analyticsName={sections.firstTimeDevicePrioritisation}>
        <PriorityPitch
          itemType="screenSubHeading"
          subHeadingID="introducing-device-prioritisation-sub-heading"
          button={
            <PodButton
              ctaKey=".cta"
              component="spinner"
              transparentOverlay
              isActive={isFetching}
              analyticsElement={elements.continue}
              onPress={handleButtonPress}
              testID="continue-button-pressable"
            />
          }
        />
      </Pod>
    </CmsModal>
  );
}
