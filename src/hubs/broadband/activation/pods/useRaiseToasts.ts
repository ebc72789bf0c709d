import { useAppDispatch } from 'core/store';
import { setToastConfiguration } from 'core/store/toastSlice';
import { useCallback } from 'react';

/** Moves toasts clear of the button at the lower edge of the flow's screens. */
export function useRaiseToasts() {
  const dispatch = useAppDispatch();
  return useCallback(() => void dispatch(setToastConfiguration({ offsetBottom: 100 })), [dispatch]);
}
