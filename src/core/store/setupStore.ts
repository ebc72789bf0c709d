import { combineReducers, configureStore, type Reducer } from '@reduxjs/toolkit';
import {
  FLUSH,
  PAUSE,
  PERSIST,
  type PersistConfig,
  PURGE,
  persistReducer,
  REGISTER,
  REHYDRATE,
} from 'redux-persist';
import { appSlice } from './appStatusSlice';
import { encryptedAuthSlice } from './authSlice';
import { corvaneSlice } from './corvaneSlice';
import { experimentationSlice } from './experimentationSlice';
import { labsPreferencesSlice } from './labsPreferencesSlice';
import { type Persistence, persistence, restoreFields } from './persistence';
import { portfolioSlice } from './portfolioSlice';
import { readWithRetries } from './readWithRetries';
import { signOutListener } from './signOutListener';
import { tandemPossibleSlice } from './tandemPossibleSlice';
import { toastSlice } from './toastSlice';
import { uiSlice } from './uiSlice';
import { userSlice } from './userSlice';
import { waitingRoomSlice } from './waitingRoomSlice';

type PersistedSlice<State> = { name: string; reducer: Reducer<State> };

function createPersistedReducer<State extends object>(
  { name, reducer }: PersistedSlice<State>,
  { fields, storage, ...options }: Persistence,
) {
  const config: PersistConfig<State> = {
    key: name,
    // No timeout: on a slow device, the stored state would be lost.
    timeout: 0,
    whitelist:
      typeof fields === 'function' ? undefined : Object.keys(fields).filter((name) => fields[name]),
    stateReconciler: restoreFields(fields),
    storage: { ...storage, getItem: (key) => readWithRetries(() => storage.getItem(key)) },
    ...options,
  };
  // Hides the `_persist` field, which the library adds to the state type.
  const persisted = persistReducer(config, reducer) as Reducer<State>;
  // Saving changes nothing, but the library returns a new object, which would re-render all screens.
  const keepWhenSaved: Reducer<State> = (state, action) => {
    const next = persisted(state, action);
    return action.type === FLUSH && state ? state : next;
  };
  return keepWhenSaved;
}

const createRootReducer = () =>
  combineReducers({
    user: createPersistedReducer(userSlice, persistence.user),
    auth: createPersistedReducer(encryptedAuthSlice, persistence.auth),
    toast: toastSlice.reducer,
    corvane: createPersistedReducer(corvaneSlice, persistence.corvane),
    tandemPossible: createPersistedReducer(tandemPossibleSlice, persistence.tandemPossible),
    labsPreferences: createPersistedReducer(labsPreferencesSlice, persistence.labsPreferences),
    waitingRoom: createPersistedReducer(waitingRoomSlice, persistence.waitingRoom),
    ui: createPersistedReducer(uiSlice, persistence.ui),
    appStatus: createPersistedReducer(appSlice, persistence.appStatus),
    portfolio: portfolioSlice.reducer,
    experimentation: experimentationSlice.reducer,
  });

export type RootState = ReturnType<ReturnType<typeof createRootReducer>>;

// Milliseconds. In development builds, the store's checks log a warning if they are slow. A busy
// machine would exceed the default limit, so use a higher one.
const SLOW_CHECK = 10_000;

export const setupStore = (preloadedState: Partial<RootState> = {}) =>
  configureStore({
    // Created for each store, because a persisted reducer keeps track of what it has already saved.
    reducer: createRootReducer(),
    preloadedState,
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({
        immutableCheck: { warnAfter: SLOW_CHECK },
        serializableCheck: {
          warnAfter: SLOW_CHECK,
          ignoredActions: [FLUSH, REHYDRATE, PAUSE, PERSIST, PURGE, REGISTER],
        },
      }).prepend(signOutListener.middleware),
  });

export type AppDispatch = ReturnType<typeof setupStore>['dispatch'];
