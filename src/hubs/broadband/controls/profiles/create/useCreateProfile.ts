import { createProfile } from 'config/copy/homeWifi/profiles';
import { useCreateDeviceGroupMutation } from 'core/operations/homeWifi/createDeviceGroup.generated';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { steps, useNetworkChange } from 'hubs/broadband/network/changes';
import type { Hub } from 'hubs/broadband/network/model';
import { useRef } from 'react';
import { findOutstanding } from '../devices/deviceChanges';
import { useAddThenRemove } from '../devices/useEditAssignedDevices';
import { showPage } from '../showPage';
import type { CreatedProfile, NewProfile } from './newProfile';

/**
 * Creates a profile. Then opens a success screen if this is the customer's first profile or part of
 * the onboarding, and the new profile's page otherwise.
 */
export function useCreateProfile({ groupName, avatarID }: NewProfile, hub?: Hub) {
  // Stored when the button is pressed, because after the request the hub already includes the new
  // profile and no longer shows whether it was the first one.
  const atPress = useRef<{ isFirst: boolean; created: CreatedProfile }>(undefined);

  const showProfile =
    (groupReference = ''): steps.Step =>
    (tools) => {
      const { navigation } = tools;
      if (atPress.current?.isFirst || navigation.isInOnboarding()) {
        const params = atPress.current?.created;
        if (navigation.isFocused()) {
          navigation.nav({ screen: ScreenNames.CORV_PROFILE_UPDATED, params });
        }
        return;
      }
      showPage(navigation, ScreenNames.CORV_PROFILE_DETAIL_SCREEN, { groupReference });
      steps.toast(createProfile.successToastMessage)(tools);
      steps.trackSuccess(sections.createProfile)(tools);
    };

  const editDevices = useNetworkChange(useAddThenRemove, {
    onSuccess: [
      steps.refetchHub,
      ({ variables, ...tools }) => showProfile(variables.reference)(tools),
    ],
  });

  // The devices sent with each attempt. The hub might have created the profile even if the request
  // failed, because perhaps only the response was lost.
  const attempts = useRef<string[][]>([]);
  const findCreated = (latest: Hub) =>
    latest.groups.all.find(
      ({ displayName, icon, reference }) =>
        displayName === groupName &&
        (!avatarID || icon.reference === avatarID) &&
        attempts.current.some((devices) => !findOutstanding(devices, reference, latest).length),
    );

  const creation = useNetworkChange(useCreateDeviceGroupMutation, {
    onSuccess: [
      steps.refetchHub,
      ({ data, ...tools }) =>
        showProfile(data.broadband?.wirelessInternetHub?.createDeviceGroup?.reference)(tools),
    ],
    once: {
      isMade: (latest) => !!findCreated(latest),
      onFound: [
        ({ hub: latest, ...tools }) => {
          const reference = findCreated(latest)?.reference ?? '';
          // If the customer has ticked or unticked devices since the attempt that created the
          // profile, apply those changes.
          const changes = findOutstanding(attempts.current.at(-1) ?? [], reference, latest);
          if (changes.length > 0) editDevices.mutate({ reference, changes });
          else showProfile(reference)(tools);
        },
      ],
    },
  });

  function create(deviceReferences: string[]) {
    attempts.current.push(deviceReferences);
    atPress.current = {
      isFirst: atPress.current?.isFirst ?? !hub?.groups.size,
      created: {
        groupName,
        avatarID,
        selectedDevices: deviceReferences.filter((device) => hub?.findDeviceBy(device)?.isOnline),
        isSelectedDevices: deviceReferences.length > 0,
      },
    };
    creation.mutate({ name: groupName, icon: avatarID ?? '', deviceReferences });
  }

  return { create, isPending: creation.isPending || editDevices.isPending };
}
