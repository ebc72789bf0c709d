import type { Store } from '@reduxjs/toolkit';
import { storage } from 'platform/storage';
import { createTransform, type PersistState } from 'redux-persist';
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

const kindOf = (value: unknown) =>
  value === null ? 'null' : Array.isArray(value) ? 'list' : typeof value;

/** Fields that begin empty, so that their first value does not tell that they are lists. */
const lists = ['actions', 'additionalPermissions', 'revocationFailedOAuth2Tokens'];

function fits(field: string, stored: unknown, initial: unknown) {
  if (lists.includes(field)) return stored === null || Array.isArray(stored);
  if (Array.isArray(initial)) return Array.isArray(stored) && !stored.includes(null);
  return initial === undefined || initial === null || kindOf(stored) === kindOf(initial);
}

/** A stored field of another type would break every start: it takes its initial value. */
export function restoreWhatFits<State extends object>(stored: State, _: State, initial: State) {
  const fitting = Object.entries(stored).filter(([field, value]) =>
    fits(field, value, initial[field as keyof State]),
  );
  return { ...initial, ...Object.fromEntries(fitting) };
}

/** The system tells at each start whether it wants less motion; an earlier answer is out of date. */
const keepReduceMotion = (stored: AppStatusState, _: AppStatusState, initial: AppStatusState) => ({
  ...restoreWhatFits(stored, _, initial),
  isReduceMotionsEnabled: initial.isReduceMotionsEnabled,
});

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

type UserStore = Store<{ user: object & { _persist?: PersistState } }>;

/** Settles once the store knows who was signed in before the restart. */
export const whenUserIsRestored = ({ getState, subscribe }: UserStore) =>
  new Promise<void>((resolve) => {
    const stop = subscribe(look);
    function look() {
      if (getState().user._persist?.rehydrated === false) return;
      stop();
      resolve();
    }
    look();
  });
