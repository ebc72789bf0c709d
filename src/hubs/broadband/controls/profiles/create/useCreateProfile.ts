import { createProfile } from 'config/copy/homeWifi/profiles';
import { useCreateDeviceGroupMutation } from 'core/operations/homeWifi/createDeviceGroup.generated';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { steps, useNetworkChange } from 'hubs/broadband/network/changes';
import type { Hub } from 'hubs/broadband/network/model';
import { useRef } from 'react';
import { showPage } from '../showPage';
import type { CreatedProfile, NewProfile } from './newProfile';

/** A first profile, and any in the onboarding, is celebrated. Others go straight to their page. */
export function useCreateProfile({ groupName, avatarID }: NewProfile, hub?: Hub) {
  // Noted at the press: by the time it is needed, the hub holds the new profile.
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

  // No two profiles have the same name.
  const findProfile = ({ groups }: Hub) => groups.findBy('displayName', groupName);

  const { mutate, isPending } = useNetworkChange(useCreateDeviceGroupMutation, {
    onSuccess: [
      steps.refetchHub,
      ({ data, ...tools }) =>
        showProfile(data.broadband?.wirelessInternetHub?.createDeviceGroup?.reference)(tools),
    ],
    once: {
      isMade: (latest) => !!findProfile(latest),
      onFound: [({ hub: latest, ...tools }) => showProfile(findProfile(latest)?.reference)(tools)],
    },
  });

  function create(deviceReferences: string[]) {
    atPress.current = {
      isFirst: !hub?.groups.size,
      created: {
        groupName,
        avatarID,
        selectedDevices: deviceReferences.filter((device) => hub?.findDeviceBy(device)?.isOnline),
        isSelectedDevices: deviceReferences.length > 0,
      },
    };
    mutate({ name: groupName, icon: avatarID ?? '', deviceReferences });
  }

  return { create, isPending };
}
