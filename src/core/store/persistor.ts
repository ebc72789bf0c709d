import { appState } from 'platform/appState';
import { persistStore } from 'redux-persist';
import { store } from '.';

/**
 * Starts restoring the store as soon as this file is imported. Only the app's root imports it, so
 * that tests start with an empty store.
 */
export const persistor = persistStore(store);

// Normally, a timer saves each change. In the background, save at once: Android stops all timers
// there, and may end the app.
let lastState = store.getState();
store.subscribe(() => {
  const state = store.getState();
  if (state === lastState) return;
  lastState = state;
  if (!appState.isActive()) persistor.flush();
});
