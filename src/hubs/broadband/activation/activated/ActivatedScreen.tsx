import { PodButton } from 'content/buttons';
import { PodText } from 'content/pod';
import { TickInCircle } from 'design/icons';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { wifiManager } from 'platform/wifi';
import { useCorvNavigation } from '../../network/opening';
import { useJoinWifi } from '../joining/useJoinWifi';
import { PrefetchPage } from '../views/PrefetchPage';
import { ActivatedFrame } from './ActivatedFrame';

/** Pages that open while the phone changes from one network to another, so they are prefetched. */
const joiningPages = [
  ScreenNames.CORV_HUB_ONBOARDING_CONFIRM_DEVICE_CONNECTION,
  ScreenNames.CORV_HUB_ONBOARDING_RETRY_DEVICE_CONNECTION,
  ScreenNames.CORV_HUB_ONBOARDING_DEVICE_CONNECTION_ERROR,
];

/**
 * Tells the customer that the hub is ready, and offers to connect the phone to the hub's Wi-Fi.
 * Opens instructions instead if the app cannot connect this phone.
 */
export function ActivatedScreen() {
  const { nav } = useCorvNavigation();
  const { join, isJoining, isLoading } = useJoinWifi({ openError: 'navigate' });
  const connect = () =>
    wifiManager.canJoin() ? join() : nav({ screen: ScreenNames.CORV_FEATURE_ONBOARD_CONNECT_WIFI });

  return (
    <ActivatedFrame
      tick={TickInCircle}
      isLoading={isLoading}
      leaveKey="skip"
      testID="activated-screen"
      buttons={
        <>
          <PodButton
            ctaKey="connect-to-wifi"
            component="spinner"
            isActive={isJoining}
            analyticsElement={elements.next}
            onPress={connect}
          />
          <PodButton ctaKey="skip" type="plain" analyticsElement={elements.skip} />
        </>
      }
    >
      <PodText component="sub_heading" type="screenSubHeading" bold center />
      {wifiManager.canJoin() && joiningPages.map((key) => <PrefetchPage key={key} pageKey={key} />)}
    </ActivatedFrame>
  );
}
