import { NavigationContext } from '@react-navigation/native';
import {
  type DefaultError,
  type QueryKey,
  type UseQueryOptions,
  type UseQueryResult,
  useQuery as useAnyQuery,
} from '@tanstack/react-query';
import { startTransition, use, useEffect, useState } from 'react';

// Exported for the generated hooks. See codegen.ts.
export {
  type UseMutationOptions,
  type UseQueryOptions,
  useMutation,
} from '@tanstack/react-query';

/**
 * Returns false while the screen that renders this hook has lost the focus. A screen that opens
 * below another one has never had the focus, and counts as visible: it can load in the meantime.
 */
export function useIsVisible() {
  const navigation = use(NavigationContext);
  const [isVisible, setIsVisible] = useState(true);
  useEffect(() => {
    // In a transition, because the newly opened screen must be painted first.
    const follow = (isFocused: boolean) => () => startTransition(() => setIsVisible(isFocused));
    const stops = [
      navigation?.addListener('focus', follow(true)),
      navigation?.addListener('blur', follow(false)),
    ];
    return () => {
      for (const stop of stops) stop?.();
    };
  }, [navigation]);
  return isVisible;
}

/**
 * Subscribes to a query only while its screen is visible. A screen that gets the focus again thus
 * refetches what is stale, and a hidden one sends nothing. All queries of the app use this hook.
 */
export const useQuery = <Response = unknown, Failure = DefaultError, Data = Response>(
  options: UseQueryOptions<Response, Failure, Data, QueryKey>,
): UseQueryResult<Data, Failure> => useAnyQuery({ subscribed: useIsVisible(), ...options });
