import { clearAuth, setAuth, setRevocationFailedOAuth2Token } from './authSlice';
import { CorvaneUserInteractionKey, actions as corvane } from './corvaneSlice';
import { setupStore } from './setupStore';
import {
  addCompletedTaskToTaskList,
  addViewedStorySegment,
  DismissableNamespace,
  dismissItem,
  StoriesHubName,
  TaskListId,
} from './uiSlice';
import { clearUser, setUser, updateConsent } from './userSlice';

const taskListId = TaskListId.TRIPLE_PLAY_ONBOARDING;

function useApp() {
  const store = setupStore();
  for (const action of [
    setAuth({ oAuth2Tokens: { accessToken: 'A' }, gsmSessionId: 'S' }),
    setRevocationFailedOAuth2Token('R'),
    setUser({ isAuthenticated: true, canAccessApp: true }),
    updateConsent({ amazon: true }),
    corvane.setHubInPortfolio(true),
    corvane.setActivationState({
      corvAccountActivated: true,
      hubFirmwareSupported: true,
      entitlements: ['CORE'],
    }),
    corvane.startActivationTimer(),
    corvane.setPrioritisedDevice('aa:bb'),
    ...Object.values(CorvaneUserInteractionKey).map((key) => corvane.setUserInteraction({ key })),
    ...Object.values(DismissableNamespace).map((namespace) => dismissItem({ namespace, id: '1' })),
    addViewedStorySegment({ hubName: StoriesHubName.HOME, storyId: '1', segmentId: '1' }),
    addCompletedTaskToTaskList({ taskListId, taskId: '1' }),
  ]) {
    store.dispatch(action);
  }
  return store;
}

test('a sign-out deletes the customer’s data and keeps the device’s settings', () => {
  const store = useApp();
  const fresh = setupStore().getState();
  const { user, corvane: wifi, ui, ...others } = store.getState();

  store.dispatch(clearAuth());

  expect(store.getState()).toEqual({
    ...others,
    auth: { ...fresh.auth, revocationFailedOAuth2Tokens: ['R'] },
    user: { ...fresh.user, consents: user.consents, isFirstVisit: false },
    corvane: {
      ...wifi,
      hubInPortfolio: null,
      corvAccountActivated: false,
      hubFirmwareSupported: false,
      entitlements: [],
      prioritisedDeviceLog: [],
      userInteractions: { ...wifi.userInteractions, changedWifiDetails: false },
    },
    ui: { ...ui, dismissedItems: { 'badge.notifications': ['1'] }, taskLists: [] },
  });
  expect(user.consents.amazon).toBe(true);
});

test('`clearUser` changes no other slice', () => {
  const store = useApp();
  const { user: _, ...others } = store.getState();
  store.dispatch(clearUser());
  expect(store.getState()).toMatchObject(others);
});
