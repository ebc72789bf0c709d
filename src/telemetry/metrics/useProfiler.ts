import { createContext, useContext, useEffect } from 'react';

export const LoadProfilerContext = createContext({ finishLoad(_id: string) {} });

export const useLoadProfilerContext = () => useContext(LoadProfilerContext);

/** Tells the profiler around the screen, if there is one, that its content has loaded. */
export function useProfiler({ id, isLoading }: { id?: string; isLoading: boolean }) {
  const { finishLoad } = useLoadProfilerContext();
  useEffect(() => {
    if (id && !isLoading) finishLoad(id);
  }, [id, isLoading, finishLoad]);
}
