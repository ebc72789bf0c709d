import { rememberSignIn } from 'core/session/signInNumber';
import { useRef } from 'react';
import { type Afterwards, useChange } from './useChange';
import type { MutationHook } from './useNetworkChange';

type FreshChange<Current, Edit, Variables> = {
  /** Fetches the data that the change builds on, bypassing the cache. */
  fetch(): Promise<Current>;
  /**
   * Applies the customer's edit to the fetched data, and returns the variables to send. Returns
   * undefined if there is nothing left to change, and throws an `OutdatedChange` if the edit no
   * longer fits.
   *
   * `lastEdit` is set if an earlier edit from this screen was made although its request failed. The
   * new edit then has to be compared with that one, not with the data that the screen has loaded.
   */
  apply(current: Current, edit: Edit, lastEdit?: Edit): Variables | undefined;
  /** Returns whether the fetched data shows exactly what was sent. */
  isMade(current: Current, sent: Variables): boolean;
};

/**
 * Like `useNetworkChange`, but for a mutation that sends more than the customer has edited, such as
 * a complete list. The cached list may be minutes old, and sending it would revert later changes
 * from another phone. So each change first fetches the current list and applies the edit to it.
 *
 *     const rename = useFreshChange(useSetBandsMutation, {
 *       fetch: useFetchBands(),
 *       apply: (bands, ssid: string) => ({ bands: bands.map((band) => ({ ...band, ssid })) }),
 *       isMade: (bands, sent) => isEqual(bands, sent.bands),
 *       onSuccess: [steps.goBack],
 *     });
 *     rename.mutate('Okafor Home');
 */
export function useFreshChange<Current, Edit, Data, Variables>(
  useSend: MutationHook<Data, Variables>,
  change: FreshChange<Current, Edit, NoInfer<Variables>> & Afterwards<NoInfer<Data>, NoInfer<Edit>>,
) {
  const { fetch, apply, isMade, ...afterwards } = change;
  // Discards the variables when the screen unmounts, because they may hold a Wi-Fi password.
  const send = useSend({ gcTime: 0 });
  const last = useRef<{ edit: Edit; sent: Variables }>(undefined);

  return useChange<Data, Edit>({
    ...afterwards,
    mutationKey: useSend.getKey(),
    async request(edit) {
      const isSameSignIn = rememberSignIn();
      const current = await fetch();
      const isLastMade = last.current && isMade(current, last.current.sent);
      const variables = apply(current, edit, isLastMade ? last.current?.edit : undefined);
      if (!isSameSignIn()) throw new Error('The customer has signed out');
      if (!variables) return undefined;
      last.current = { edit, sent: variables };
      return send.mutateAsync(variables);
    },
    wasMade: async (edit) =>
      // Without this comparison, an edit that was never sent could be mistaken for the one before.
      last.current?.edit === edit && isMade(await fetch(), last.current.sent),
  });
}
