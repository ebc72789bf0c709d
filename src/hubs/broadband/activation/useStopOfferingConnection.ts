import { useAppDispatch } from 'core/store';
import { actions, CorvaneUserInteractionKey } from 'core/store/corvaneSlice';
import { useEffect } from 'react';

const key = CorvaneUserInteractionKey.SEEN_CONNECT_DEVICES_SCREEN;

/** Call this where the phone needs no more help to connect. The Broadband tab then no longer offers it. */
export function useStopOfferingConnection(isDone = true) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (isDone) dispatch(actions.setUserInteraction({ key }));
  }, [isDone, dispatch]);
}
