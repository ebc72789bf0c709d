import { useFocusEffect } from '@react-navigation/native';
import { noop } from 'helpers/values';
import { createContext, type PropsWithChildren, useCallback, useContext, useState } from 'react';

const DataRefetchContext = createContext(noop);

/** Marks the data of the section around for a refetch. */
export const useDataRefetchCtx = () => useContext(DataRefetchContext);

type Props = PropsWithChildren<{ onFocusRefetch?: () => void }>;

/** A press may change what its section shows, so the data is fetched anew once the user is back. */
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
