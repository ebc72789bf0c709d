import { createListenerMiddleware } from '@reduxjs/toolkit';
import { clearAuth } from './authSlice';
import { CorvaneUserInteractionKey, actions as corvane } from './corvaneSlice';
import { DismissableNamespace, removeAllTaskLists, removeNamespace } from './uiSlice';
import { clearUser } from './userSlice';

/** What the store forgets with the customer who signs out. */
const farewell = [
  clearUser(),
  corvane.setUserInteraction({
    key: CorvaneUserInteractionKey.CHANGED_WIFI_DETAILS,
    value: false,
  }),
  corvane.forgetHub(),
  corvane.clearPrioritisedDevices(),
  removeNamespace({ namespace: DismissableNamespace.CUSTOMER_GUIDANCE_CAROUSEL }),
  removeNamespace({ namespace: DismissableNamespace.TASKLIST_ENTRYPOINT }),
  removeAllTaskLists(),
];

export const signOutListener = createListenerMiddleware();

signOutListener.startListening({
  actionCreator: clearAuth,
  effect: (_, { dispatch }) => {
    for (const action of farewell) dispatch(action);
  },
});
