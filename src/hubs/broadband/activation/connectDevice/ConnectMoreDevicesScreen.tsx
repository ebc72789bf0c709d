import { PodButton } from 'content/buttons';
import { Pod, PodText } from 'content/pod';
import type { ContentCta } from 'core/content';
import { useTrackedUserProducts } from 'core/customer/useTrackedUserProducts';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { useState } from 'react';
import { View } from 'react-native';
import { useCorvNavigation } from '../../network/opening';
import { ModalForm } from '../../network/views/ModalForm';
import { ShareWifiModal } from '../../settings/credentials/share/ShareWifiModal';
import { StepModal } from '../firstSteps/StepModal';
import { useStopOfferingConnection } from '../useStopOfferingConnection';
import { ConnectMoreDevicesTile } from './ConnectMoreDevicesTile';
import { chooseDeviceTiles, type DeviceTile } from './chooseDeviceTiles';
import { useNavigateToConnectionInstructions } from './useNavigateToConnectionInstructions';
import { useRefetchOnLeaving } from './useRefetchOnLeaving';

const entry = ScreenRegistry.CORV_CONNECT_MORE_DEVICES;

/** Offers help with connecting each kind of device, as a step of the set-up or on its own. */
export function ConnectMoreDevicesScreen() {
  const styles = useThemedStyles(createStyles);
  const isFontScaled = useIsFontScaled();
  const isOnboarding = useCorvNavigation().isInOnboarding();
  const { data, isPending } = useTrackedUserProducts();
  const { podKey, tiles } = chooseDeviceTiles(data?.portfolio?.products);
  const { navigateToModal, navigateToWebview } = useNavigateToConnectionInstructions();
  const [isSharing, setIsSharing] = useState(false);
  useRefetchOnLeaving();
  // In the set-up, this follows the step that connects the phone.
  useStopOfferingConnection(isOnboarding);

  function openHelp({ help, key }: DeviceTile, cta: ContentCta) {
    if (help === 'shareWifi') setIsSharing(true);
    else if (help === 'webPage') navigateToWebview(cta);
    else navigateToModal(key);
  }

  return (
    <StepModal cmsKey={entry} isLoading={isPending} confirmsClosing={isOnboarding}>
      <Pod podKey={podKey} analyticsName={sections.connectMoreDevices}>
        <ModalForm buttons={<WayOn isOnboarding={isOnboarding} />}>
          <PodText component="heading" type="screenSubHeading" center />
          <View style={styles.grid}>
            {tiles.map((tile) => (
              <ConnectMoreDevicesTile
                key={tile.key}
                cmsKey={tile.key}
                fullWidthTile={tile.fullWidthTile || isFontScaled}
                analyticsElement={tile.analyticsElement}
                onPress={(cta) => openHelp(tile, cta)}
                testID={tile.analyticsElement}
              />
            ))}
          </View>
          {isOnboarding && <PodText component="body" type="screenSubHeading" center />}
        </ModalForm>
      </Pod>
      <ShareWifiModal displayModal={isSharing} setDisplayModal={setIsSharing} />
    </StepModal>
  );
}

function WayOn({ isOnboarding }: { isOnboarding: boolean }) {
  const { hasWifiPack } = useCorvane();
  const { onboardingNav, close, goBack } = useCorvNavigation();
  const toSecurity = () =>
    onboardingNav({ screen: ScreenNames.CORV_FEATURE_ONBOARD_ADVANCED_SECURITY });

  const button = (ctaKey: string, analyticsElement: string, onPress: () => void) => (
    <PodButton {...{ ctaKey, analyticsElement, onPress }} testID={entry.cmsKey + ctaKey} />
  );

  if (!isOnboarding) return button('.finish', elements.finish, () => goBack());
  // All later steps need the Wi-Fi pack, so the set-up ends here for customers without it.
  if (!hasWifiPack) return button('.noWifiPack', elements.close, close);
  return button('.next', elements.next, toSecurity);
}

const createStyles = themed(({ spacing }) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.m, marginVertical: spacing.s },
}));
