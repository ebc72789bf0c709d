import { createContext, useContext, useEffect } from 'react';

export const LoadProfilerContext = createContext({ finishLoad(_id: string) {} });

export const useLoadProfilerContext = () => useContext(LoadProfilerContext);

/** Reports to the surrounding `LoadProfiler`, if there is one, that this content has loaded. */
export function useProfiler({ id, isLoading }: { id?: string; isLoading: boolean }) {
  const { finishLoad } = useLoadProfilerContext();
  useEffect(() => {
    if (id && !isLoading) finishLoad(id);
  }, [id, isLoading, finishLoad]);
}
