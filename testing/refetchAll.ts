import type { QueryClient } from '@tanstack/react-query';
import { act } from '@testing-library/react-native';

/** Asks again for all that is on screen, and waits until the answers have been drawn. */
export const refetchAll = (queryClient: QueryClient) =>
  act(async () => {
    await queryClient.refetchQueries({ type: 'active' });
    // The cache tells its observers in a task of its own.
    await new Promise((resolve) => setTimeout(resolve));
  });
