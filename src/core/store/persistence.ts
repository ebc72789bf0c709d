import { storage } from 'platform/storage';
import { createTransform, type PersistConfig } from 'redux-persist';
import type { AppStatusState } from './appStatusSlice';
import { type CorvaneState, CorvaneUserInteractionKey } from './corvaneSlice';
import { createKeychainStorage } from './keychainStorage';
import type { UiState } from './uiSlice';

type Interactions = CorvaneState['userInteractions'];

const nonPersistentInteractions: string[] = [CorvaneUserInteractionKey.CHANGED_WIFI_DETAILS];

const userInteractionTransformer = createTransform<Interactions, Interactions>(
  (interactions) =>
    Object.fromEntries(
      Object.entries(interactions).filter(([name]) => !nonPersistentInteractions.includes(name)),
    ),
  null,
  { whitelist: ['userInteractions'] },
);

/** The system tells at each start whether it wants less motion; an earlier answer is out of date. */
const keepReduceMotion: PersistConfig<AppStatusState>['stateReconciler'] = (
  restored,
  _,
  { isReduceMotionsEnabled, ...initial },
) => ({ ...initial, ...restored, isReduceMotionsEnabled });

/** What survives a restart, and where it lies. A slice that is not listed begins anew. */
export const persistence = {
  user: { storage },
  auth: { storage: createKeychainStorage(), keyPrefix: '' },
  corvane: {
    storage,
    keyPrefix: '',
    whitelist: [
      'hubActivationStartTime',
      'visitedFirmwareHelpScreen',
      'userInteractions',
      'prioritisedDeviceLog',
    ] satisfies (keyof CorvaneState)[],
    transforms: [userInteractionTransformer],
  },
  tandemPossible: { storage },
  labsPreferences: { storage },
  waitingRoom: { storage },
  ui: {
    storage,
    keyPrefix: '',
    whitelist: ['dismissedItems', 'storiesSegments', 'taskLists'] satisfies (keyof UiState)[],
  },
  appStatus: { storage, stateReconciler: keepReduceMotion },
};
