import { useIsMutating } from '@tanstack/react-query';

export const getChangeKey = (...names: string[]) => ['change', ...names];

/**
 * True while any change with this name is being made, also by another component. Without a name, any
 * change counts. With a second name, only changes of that kind count.
 */
export const useIsChanging = (...names: string[]) =>
  useIsMutating({ mutationKey: getChangeKey(...names) }) > 0;
