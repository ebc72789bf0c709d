type Content = { id?: string; isLoading: boolean };

export const useProfiler = (_content: Content) => {};
