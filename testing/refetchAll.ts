import type { QueryClient } from '@tanstack/react-query';
import { act } from '@testing-library/react-native';

/** Refetches everything on the screen and waits until the responses have been rendered. */
export const refetchAll = (queryClient: QueryClient) =>
  act(async () => {
    await queryClient.refetchQueries({ type: 'active' });
    // The cache notifies its observers in a separate task.
    await new Promise((resolve) => setTimeout(resolve));
  });
