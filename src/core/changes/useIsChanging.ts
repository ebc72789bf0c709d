import { useIsMutating } from '@tanstack/react-query';

export const getChangeKey = (name?: string) => (name ? ['change', name] : ['change']);

/**
 * True while a change with this name is being made, also by another component. Without a name, any
 * change counts.
 */
export const useIsChanging = (name?: string) =>
  useIsMutating({ mutationKey: getChangeKey(name) }) > 0;
