import { groups } from 'config/copy/homeWifi/profiles';
import { makeOnce } from 'core/changes/makeOnce';
import { type UseMutationOptions, useMutation } from 'core/gateway/homeWifiHooks';
import { useCreateDeviceGroupMutation } from 'core/operations/homeWifi/createDeviceGroup.generated';
import { steps, useFetchHub } from 'hubs/broadband/network/changes';
import type { Hub } from 'hubs/broadband/network/model';
import { findOutstanding } from '../devices/deviceChanges';
import { useAddThenRemove } from '../devices/useEditAssignedDevices';

type Looks = { name: string; icon: string };
type Variables = Looks & { deviceReferences: string[] };

const getKey = () => ['createProfileOnce'];
const { nameAlreadyExists } = groups.editProfileDetails.error;

const findProfile = (hub: Hub | null, { name, icon }: Looks) =>
  hub?.groups.all.find(
    (profile) => profile.displayName === name && (!icon || profile.icon.reference === icon),
  );

/** Creates a profile only once, even if a response is lost. Resolves to the profile's reference. */
export function useCreateProfileOnce(options?: UseMutationOptions<string, unknown, Variables>) {
  const fetchHub = useFetchHub();
  const create = useCreateDeviceGroupMutation();
  const editDevices = useAddThenRemove();

  /** The customer may have ticked other devices since the attempt that created the profile. */
  async function completeEarlier({ deviceReferences, ...looks }: Variables) {
    const hub = await fetchHub();
    const reference = findProfile(hub, looks)?.reference ?? '';
    const changes = hub ? findOutstanding(deviceReferences, reference, hub) : [];
    if (changes.length > 0) await editDevices.mutateAsync({ reference, changes });
    return reference;
  }

  return useMutation({
    ...options,
    mutationKey: getKey(),
    async mutationFn(variables) {
      const { name, icon } = variables;
      const response = await makeOnce({
        name: `profile ${name}`,
        details: { name, icon },
        isMade: async (sent) => !!findProfile(await fetchHub(), sent),
        async check() {
          // Another phone may have created a profile since the form checked the name.
          const isTaken = (await fetchHub())?.groups.isExistingGroupName(name);
          if (isTaken) throw new steps.OutdatedChange(nameAlreadyExists);
        },
        send: () => create.mutateAsync(variables),
      });
      return response
        ? (response.broadband?.wirelessInternetHub?.createDeviceGroup?.reference ?? '')
        : completeEarlier(variables);
    },
  });
}
useCreateProfileOnce.getKey = getKey;
