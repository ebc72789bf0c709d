import { persistStore } from 'redux-persist';
import { store } from '.';

/**
 * Starts restoring the store as soon as this file is imported. Only the app's root imports it, so
 * that tests start with an empty store.
 */
export const persistor = persistStore(store);
