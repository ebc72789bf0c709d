import { act, render } from '@testing-library/react-native';
import { useAppSelector } from 'core/store';
import { clearAuth } from 'core/store/authSlice';
import { updateConsent } from 'core/store/userSlice';
import { incomingAddresses } from 'platform/incomingAddresses';
import { reportNetworkState } from 'platform/network/memory';
import { remoteValues } from 'platform/remoteConfig/memory';
import { recorder } from 'platform/simulation/recorder';
import { type ReactNode, useEffect } from 'react';
import { Provider } from 'react-redux';
import { signInTo } from 'testing/signInTo';
import { AnalyticsProvider } from './AnalyticsProvider';
import { TrackedElement } from './TrackedElement';
import { TrackingData } from './TrackingData';
import { useAnalytics } from './useAnalytics';
import { initialUserData } from './userData';

const recorded = (what?: string) => recorder.read('analytics', what).map(({ details }) => details);

function Screen() {
  const { trackScreen, updateEdgeEventUserData } = useAnalytics();
  const isSignedIn = useAppSelector(({ user }) => user.isAuthenticated);
  useEffect(() => {
    if (isSignedIn) updateEdgeEventUserData({ ...initialUserData, vipStatus: 'Gold' });
    else trackScreen('login');
  }, [isSignedIn, trackScreen, updateEdgeEventUserData]);
  return null;
}

function start(children?: ReactNode) {
  const { store } = signInTo();
  render(
    <Provider store={store}>
      <AnalyticsProvider>{children}</AnalyticsProvider>
    </Provider>,
  );
  const decide = (consent: boolean) =>
    act(() => store.dispatch(updateConsent({ 'adobe-analytics': consent })));
  return { store, decide };
}

beforeEach(() => {
  recorder.clear();
  TrackingData.reset();
  remoteValues.feature_flag_enable_aep_edge_event = 'true';
});

test('reports each change of consent to the service, and reports an element once there is consent', () => {
  const { decide } = start(<TrackedElement name="qr-code" hub="mobile" />);
  decide(true);
  decide(false);

  expect(recorded('consents')).toEqual(
    ['p', 'y', 'n'].map((val) => ({ consents: { collect: { val } } })),
  );
  expect(recorded('state')).toMatchObject([
    { name: 'view', context: { element: 'qr-code', hubName: 'mobile' } },
  ]);
});

test('reports no data of the previous customer after a sign-out', () => {
  const { store, decide } = start(<Screen />);
  decide(true);
  expect(TrackingData).toMatchObject({ customerId: 'tracking-amara', loginType: 'logged_in' });

  act(() => store.dispatch(clearAuth()));

  expect(recorded('state')).toMatchObject([
    { context: { customerId: '', loginType: 'logged_out' } },
  ]);
  expect(recorded('experienceEvent')).toMatchObject([{ _quelvar: { user: { vipStatus: '' } } }]);
});

test('updates the tracking data when the network changes', () => {
  start();
  reportNetworkState({ type: 'wifi', isConnected: true, isInternetReachable: true });
  expect(TrackingData).toMatchObject({ connectionType: 'wifi', connected: 'true' });
});

test('only a link with a session id starts an assurance session', async () => {
  start();
  const link = 'vedezozaz://home?adb_validation_sessionid=7';
  for (const address of ['no address', 'vedezozaz://home', link]) {
    await incomingAddresses.send(address);
  }
  expect(recorded('assuranceSession')).toEqual([link]);
});
