import { type UseMutationOptions, useMutation } from 'core/gateway/homeWifiHooks';
import { rememberSignIn } from 'core/session/signInNumber';
import { type Afterwards, type MutationHook, useNetworkChange } from './useNetworkChange';

type FreshChange<Current, Edit, Variables> = {
  /** Fetches the data that the change builds on, bypassing the cache. */
  fetch(): Promise<Current>;
  /**
   * Applies the customer's edit to the fetched data, and returns the variables to send. Returns
   * undefined if there is nothing left to change, and throws an `OutdatedChange` if the edit no
   * longer fits.
   */
  apply(current: Current, edit: Edit): Variables | undefined;
};

/** Has no request function of its own, because `useFreshChange` passes one in. */
const useEdit = <Data, Edit>(options?: UseMutationOptions<Data, unknown, Edit, unknown>) =>
  useMutation({ mutationKey: useEdit.getKey(), ...options });
useEdit.getKey = () => ['freshChange'];

/**
 * Like `useNetworkChange`, but for a mutation that sends more than the customer has edited, such as
 * a complete list. The cached list may be minutes old, and sending it would revert later changes
 * from another phone. So each change first fetches the current list and applies the edit to it.
 *
 *     const rename = useFreshChange(useSetBandsMutation, {
 *       fetch: useFetchBands(),
 *       apply: (bands, ssid: string) => ({ bands: bands.map((band) => ({ ...band, ssid })) }),
 *       onSuccess: [steps.goBack],
 *     });
 *     rename.mutate('Okafor Home');
 */
export function useFreshChange<Current, Edit, Data, Variables>(
  useSend: MutationHook<Data, Variables>,
  change: FreshChange<Current, Edit, NoInfer<Variables>> &
    Omit<Afterwards<NoInfer<Data> | undefined, NoInfer<Edit>>, 'request'>,
) {
  const { fetch, apply, ...afterwards } = change;
  // Discards the variables when the screen unmounts, because they may hold a Wi-Fi password.
  const send = useSend({ gcTime: 0 });

  async function request(edit: Edit) {
    const isSameSignIn = rememberSignIn();
    const variables = apply(await fetch(), edit);
    if (!isSameSignIn()) throw new Error('The customer has signed out');
    return variables && send.mutateAsync(variables);
  }

  return useNetworkChange<Data | undefined, Edit>(useEdit, { ...afterwards, request });
}
