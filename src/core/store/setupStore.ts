import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { encryptedAuthSlice } from './authSlice';
import { userSlice } from './userSlice';

const createRootReducer = () =>
  combineReducers({
    user: userSlice.reducer,
    auth: encryptedAuthSlice.reducer,
  });

export type RootState = ReturnType<ReturnType<typeof createRootReducer>>;

export const setupStore = (preloadedState: Partial<RootState> = {}) =>
  configureStore({ reducer: createRootReducer(), preloadedState });

export type AppStore = ReturnType<typeof setupStore>;
export type AppDispatch = AppStore['dispatch'];
