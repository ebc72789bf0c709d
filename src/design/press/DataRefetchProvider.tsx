import { useFocusEffect } from '@react-navigation/native';
import { noop } from 'helpers/values';
import { createContext, type PropsWithChildren, useCallback, useContext, useState } from 'react';

const DataRefetchContext = createContext(noop);

/** Returns a function that marks the surrounding section's data as stale. */
export const useDataRefetchCtx = () => useContext(DataRefetchContext);

type Props = PropsWithChildren<{ onFocusRefetch?: () => void }>;

/**
 * Refetches a section's data after a press inside it, because the press may have changed that data.
 * If the press opened another screen, the refetch waits until the customer returns.
 */
export function DataRefetchProvider({ onFocusRefetch, children }: Props) {
  const [isMarked, setIsMarked] = useState(false);
  const mark = useCallback(() => setIsMarked(true), []);

  useFocusEffect(
    useCallback(() => {
      if (!isMarked || !onFocusRefetch) return;
      onFocusRefetch();
      setIsMarked(false);
    }, [isMarked, onFocusRefetch]),
  );

  return <DataRefetchContext value={mark}>{children}</DataRefetchContext>;
}
