import { devicePrioritisation } from 'config/copy/homeWifi/pause';
import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod } from 'content/pod';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { useCorvNavigation } from '../../../network/opening';
import { PriorityPitch } from './PriorityPitch';

/** Shown to customers without the Wi-Fi pack. */
export function UpsellDevicePrioritisation() {
  const { navigate } = useCorvNavigation();
  const upgrade = (url: string) =>
    navigate(ScreenNames.WEB_VIEW_MODAL, {
      url,
      title: devicePrioritisation.webPageTitles.upgrade,
      testID: 'upsell-broadband-webview',
    });

  return (
    <CmsModal cmsKey={ScreenRegistry.CORV_DEVICE_PRIORITISATION_NAVIGATOR} isFirstScreen>
      <Pod podKey=".upsell.pod">
        <PriorityPitch
          itemType="informationText"
          subHeadingID="upsell-device-prioritisation-sub-heading"
          button={<PodButton ctaKey=".cta" onPress={upgrade} testID="upsell-button-pressable" />}
        />
      </Pod>
    </CmsModal>
  );
}
