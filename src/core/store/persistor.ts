import { persistStore } from 'redux-persist';
import { store } from '.';

/** Restores the store at once. Only the app's root loads it, so that tests begin with a clean one. */
export const persistor = persistStore(store);
