import type { Store } from '@reduxjs/toolkit';
import { storage } from 'platform/storage';
import {
  createTransform,
  type PersistConfig,
  type PersistState,
  type Transform,
} from 'redux-persist';
import type { AppStatusState } from './appStatusSlice';
import type { AuthState } from './authSlice';
import { type CorvaneState, CorvaneUserInteractionKey } from './corvaneSlice';
import { createKeychainStorage } from './keychainStorage';
import { amount, type Check, flag, listOf, object, optional, recordOf, text } from './storedTypes';
import type { UiState } from './uiSlice';
import type { UserState } from './userSlice';
import type { WaitingRoomState } from './waitingRoomSlice';

/** For fields that get their initial value back at each restart. */
const notStored = null;

type Fields<State> = Record<keyof State, Check | typeof notStored>;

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

/**
 * Stores the time of the last response to the minute. Almost every response changes it, and each
 * change would write the tokens to the keychain again.
 */
const sessionTimeTransformer = createTransform<number | undefined, number | undefined>(
  (seconds) => seconds && seconds - (seconds % 60),
  null,
  { whitelist: ['gsmSessionIdLastUpdated'] },
);

const tokens = object({
  partyID: optional(text),
  profile: optional(object({ tracking_id: optional(text) })),
  oauth: optional(text),
  ssoToken: optional(text),
  secureSsoToken: optional(text),
  airshipUserId: optional(text),
});

const oAuth2Tokens = object({
  accessToken: text,
  refreshToken: optional(text),
  idToken: optional(text),
  accessTokenExpirationDate: optional(text),
});

const storySegment = object({
  hubNames: listOf(text),
  storyId: text,
  segmentId: text,
  viewedDateTime: text,
});

const taskList = object({
  id: text,
  createdDateTime: text,
  lastUpdatedDateTime: text,
  status: text,
  tasks: listOf(object({ id: text, completedDateTime: text })),
});

export type Persistence = Pick<PersistConfig<object>, 'storage' | 'keyPrefix'> & {
  transforms?: (
    | Transform<Interactions, Interactions>
    | Transform<number | undefined, number | undefined>
  )[];
  /** A check of each field's type. A single function checks every field of the slice. */
  fields: Record<string, Check | typeof notStored> | Check;
};

/**
 * Defines which parts of the store survive a restart, and where they are stored. Slices
 * that are not listed start with their initial state.
 */
export const persistence = {
  user: {
    storage,
    fields: {
      actions: optional(listOf(object({ name: optional(text) }))),
      isAuthenticated: flag,
      signInId: optional(text),
      canAccessApp: optional(flag),
      canAccessAppOverride: optional(flag),
      canSignCCA: flag,
      canAddRemoveRestoreAddOns: flag,
      consents: recordOf(optional(flag)),
      additionalPermissions: optional(listOf(object({ id: optional(text) }))),
      locale: text,
      isFirstVisit: flag,
      isGuest: flag,
      optimizelyId: optional(text),
      adobeAmcvData: optional(text),
      sessionContexts: recordOf(optional(object({ quoteCreated: optional(flag) }))),
    } satisfies Fields<UserState>,
  },
  auth: {
    storage: createKeychainStorage(),
    keyPrefix: '',
    fields: {
      tokens: optional(tokens),
      oAuth2Tokens: optional(oAuth2Tokens),
      gsmSessionId: optional(text),
      gsmSessionIdLastUpdated: optional(amount),
      profileId: optional(text),
      revocationFailedOAuth2Tokens: optional(listOf(text)),
    } satisfies Fields<AuthState>,
    transforms: [sessionTimeTransformer],
  },
  corvane: {
    storage,
    keyPrefix: '',
    fields: {
      trackingId: optional(text),
      hubActivationStartTime: optional(amount),
      visitedFirmwareHelpScreen: flag,
      userInteractions: recordOf(optional(flag)),
      prioritisedDeviceLog: listOf(text),
      corvAccountActivated: notStored,
      hubInPortfolio: notStored,
      hubFirmwareSupported: notStored,
      entitlements: notStored,
      podOnboarding: notStored,
    } satisfies Fields<CorvaneState>,
    transforms: [userInteractionTransformer],
  },
  tandemPossible: { storage, fields: { hasPurchasedDeal: flag } },
  labsPreferences: { storage, fields: flag },
  waitingRoom: {
    storage,
    fields: {
      storedQueueEndTime: optional(amount),
      storedExemptEndTime: optional(amount),
    } satisfies Fields<WaitingRoomState>,
  },
  ui: {
    storage,
    keyPrefix: '',
    fields: {
      dismissedItems: recordOf(optional(listOf(text))),
      storiesSegments: listOf(storySegment),
      taskLists: listOf(taskList),
      livePerson: notStored,
    } satisfies Fields<UiState>,
  },
  appStatus: {
    storage,
    fields: {
      status: text,
      userInteractions: recordOf(optional(listOf(text))),
      userAppState: recordOf(optional(amount)),
      sourcePointConsentID: optional(text),
      // The operating system reports it at each start.
      isReduceMotionsEnabled: notStored,
    } satisfies Fields<AppStatusState>,
  },
} satisfies Record<string, Persistence>;

/**
 * Returns a reconciler that restores the fields whose stored value has the right type. The others
 * keep their initial value, because a damaged value could crash the app at every start.
 */
export const restoreFields =
  (fields: Persistence['fields']) =>
  <State extends object>(stored: State, _: State, initial: State): State => ({
    ...initial,
    ...Object.fromEntries(
      Object.entries(stored).filter(([field, value]) =>
        typeof fields === 'function' ? fields(value) : fields[field]?.(value),
      ),
    ),
  });

type UserStore = Store<{ user: object & { _persist?: PersistState } }>;

/** Resolves once the store has restored the user slice. */
export const whenUserIsRestored = ({ getState, subscribe }: UserStore) =>
  new Promise<void>((resolve) => {
    const unsubscribe = subscribe(check);
    function check() {
      if (getState().user._persist?.rehydrated === false) return;
      unsubscribe();
      resolve();
    }
    check();
  });
