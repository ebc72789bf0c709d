import { act, render } from '@testing-library/react-native';
import { useAppSelector } from 'core/store';
import { clearAuth } from 'core/store/authSlice';
import { updateConsent } from 'core/store/userSlice';
import { incomingAddresses } from 'platform/incomingAddresses';
import { reportNetworkState } from 'platform/network/memory';
import { recorder } from 'platform/recorder';
import { remoteValues } from 'platform/remoteConfig/memory';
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

test('the service hears of each change of consent, and of an element once it may', () => {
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

test('the screen after a sign-out knows nothing of the customer who left', () => {
  const { store, decide } = start(<Screen />);
  decide(true);
  expect(TrackingData).toMatchObject({ customerId: 'tracking-amara', loginType: 'logged_in' });

  act(() => store.dispatch(clearAuth()));

  expect(recorded('state')).toMatchObject([
    { context: { customerId: '', loginType: 'logged_out' } },
  ]);
  expect(recorded('experienceEvent')).toMatchObject([{ _quelvar: { user: { vipStatus: '' } } }]);
});

test('it follows the network', () => {
  start();
  reportNetworkState({ type: 'wifi', isConnected: true, isInternetReachable: true });
  expect(TrackingData).toMatchObject({ connectionType: 'wifi', connected: 'true' });
});

test('only an analyst’s link starts an assurance session', async () => {
  start();
  const link = 'vedezozaz://home?adb_validation_sessionid=7';
  for (const address of ['no address', 'vedezozaz://home', link]) {
    await incomingAddresses.send(address);
  }
  expect(recorded('assuranceSession')).toEqual([link]);
});
