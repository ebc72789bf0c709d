import { act, renderHook } from '@testing-library/react-native';
import { LoggerContext, noopLogger } from 'core/logger/useLogger';
import { setupStore } from 'core/store';
import { updateConsent } from 'core/store/userSlice';
import type { UserConsents } from 'helpers/consents';
import { analytics } from 'platform/analytics';
import { linkService, reportOpenedLink } from 'platform/linkService/simulated';
import { recorder } from 'platform/simulation/recorder';
import { Provider } from 'react-redux';
import { useBranchInitialisation } from './useBranchInitialisation';
import { DeepLinkHandlerContext } from './useDeepLinkHandler';

function start(consents: UserConsents) {
  recorder.clear();
  const store = setupStore();
  store.dispatch(updateConsent(consents));
  const follow = jest.fn();
  const error = jest.fn();
  renderHook(() => useBranchInitialisation(true), {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <LoggerContext value={{ ...noopLogger, error }}>
          <DeepLinkHandlerContext value={follow}>{children}</DeepLinkHandlerContext>
        </LoggerContext>
      </Provider>
    ),
  });
  return { store, follow, error };
}

const settle = () => act(async () => {});
const getCalls = () => recorder.read('linkService').map(({ what }) => what);

afterEach(() => jest.restoreAllMocks());

test('follows a link only once if the consent changes while the visitor id is loading', async () => {
  const { store, follow } = start({ 'adobe-analytics': true });
  act(() => void store.dispatch(updateConsent({ branch: true })));
  await settle();
  expect(getCalls()).toEqual(['requestMetadata', 'identity']);

  linkService.open('https://links.orvo.example/branch-link?$deeplink_path=app/tab/vip');
  expect(follow.mock.calls).toEqual([['https://orvo.example/app/tab/vip']]);
});

test('without consent, sends no visitor id and logs no errors', async () => {
  const { error } = start({});
  await settle();
  reportOpenedLink({ error: 'down' });
  expect(getCalls()).toEqual(['clearPartnerParameters']);
  expect(error).not.toHaveBeenCalled();
});

test('still subscribes to links if the visitor id fails to load', async () => {
  jest.spyOn(analytics, 'getExperienceCloudId').mockRejectedValue('silent');
  const { error } = start({ 'adobe-analytics': true, branch: true });
  await settle();
  reportOpenedLink({ error: 'down' });
  expect(error.mock.calls).toEqual([
    ['Failed to get Experience Cloud ID: silent'],
    ['Branch: down'],
  ]);
});
