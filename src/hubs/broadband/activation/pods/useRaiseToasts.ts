import { useAppDispatch } from 'core/store';
import { setToastConfiguration } from 'core/store/toastSlice';
import { useCallback } from 'react';

/** Returns a function that moves toasts above the button at the bottom of the screen. */
export function useRaiseToasts() {
  const dispatch = useAppDispatch();
  return useCallback(() => void dispatch(setToastConfiguration({ offsetBottom: 100 })), [dispatch]);
}
