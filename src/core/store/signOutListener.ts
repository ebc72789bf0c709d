import { createAction, createListenerMiddleware, isAnyOf } from '@reduxjs/toolkit';
import { clearAuth } from './authSlice';
import { CorvaneUserInteractionKey, actions as corvane } from './corvaneSlice';
import {
  DismissableNamespace,
  removeAllTaskLists,
  removeNamespace,
  setHasActiveConversation,
  setUnreadMessagesCount,
} from './uiSlice';
import { clearUser } from './userSlice';

/** The actions that reset the customer's data in other slices. */
const signOutActions = [
  corvane.setUserInteraction({
    key: CorvaneUserInteractionKey.CHANGED_WIFI_DETAILS,
    value: false,
  }),
  corvane.forgetHub(),
  corvane.clearPrioritisedDevices(),
  removeNamespace({ namespace: DismissableNamespace.CUSTOMER_GUIDANCE_CAROUSEL }),
  removeNamespace({ namespace: DismissableNamespace.TASKLIST_ENTRYPOINT }),
  removeAllTaskLists(),
  setHasActiveConversation(false),
  setUnreadMessagesCount(0),
];

/**
 * Dispatched when the login screen appears, to reset the customer's data even if there was no
 * sign-out. For example, the device may have lost the stored session.
 */
export const nobodyIsSignedIn = createAction('user/nobodyIsSignedIn');

export const signOutListener = createListenerMiddleware();

signOutListener.startListening({
  matcher: isAnyOf(clearAuth, nobodyIsSignedIn),
  effect: (cause, { dispatch }) => {
    if (clearAuth.match(cause)) dispatch(clearUser());
    for (const action of signOutActions) dispatch(action);
  },
});
