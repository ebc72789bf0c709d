import { failures } from 'config/copy/homeWifi/errors';
import { createProfile, groups } from 'config/copy/homeWifi/profiles';
import { useAddDeviceToProfileMutation } from 'core/operations/homeWifi/addDeviceToProfile.generated';
import { useCreateDeviceGroupMutation } from 'core/operations/homeWifi/createDeviceGroup.generated';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { steps, useNetworkChange } from 'hubs/broadband/network/changes';
import type { Hub } from 'hubs/broadband/network/model';
import { useRef } from 'react';
import { isOutstanding } from '../devices/deviceChanges';
import { showPage } from '../showPage';
import type { CreatedProfile, NewProfile } from './newProfile';

const { nameAlreadyExists } = groups.editProfileDetails.error;

/**
 * Creates a profile. Then opens a success screen if this is the customer's first profile or part of
 * the onboarding, and the new profile's page otherwise.
 */
export function useCreateProfile({ groupName, avatarID = '' }: NewProfile, hub?: Hub) {
  // Stored when the button is pressed, because after the request the hub already includes the new
  // profile and no longer shows whether it was the first one.
  const atPress = useRef<{ isFirst: boolean; created: CreatedProfile }>(undefined);

  /** Empty until this form knows that the profile has been created. */
  const reference = useRef('');

  const showProfile: steps.Step = (tools) => {
    const { navigation } = tools;
    if (navigation.isFocused() && (atPress.current?.isFirst || navigation.isInOnboarding())) {
      const params = { ...atPress.current?.created, groupReference: reference.current };
      return navigation.nav({ screen: ScreenNames.CORV_PROFILE_UPDATED, params });
    }
    showPage(navigation, ScreenNames.CORV_PROFILE_DETAIL_SCREEN, {
      groupReference: reference.current,
    });
    steps.toast(createProfile.successToastMessage)(tools);
    steps.trackSuccess(sections.createProfile)(tools);
  };

  const send = useCreateDeviceGroupMutation();
  const add = useAddDeviceToProfileMutation();
  const creation = useNetworkChange({
    name: `profile ${groupName}`,
    failure: failures.createProfile(groupName),
    isOnce: true,
    apply(latest: Hub, deviceReferences: string[]) {
      // Another phone may have created a profile since the form checked the name.
      const isTaken = latest.groups.isExistingGroupName(groupName);
      reference.current = latest.findProfileBy(reference.current)?.reference ?? '';
      if (isTaken && !reference.current) throw new steps.OutdatedChange(nameAlreadyExists);
      return { name: groupName, icon: avatarID, deviceReferences };
    },
    async send(profile) {
      const { deviceReferences } = profile;
      // An earlier press has created the profile, and the customer has ticked other devices since.
      if (reference.current) {
        return void (await add.mutateAsync({ reference: reference.current, deviceReferences }));
      }
      const { broadband } = await send.mutateAsync(profile);
      reference.current = broadband?.wirelessInternetHub?.createDeviceGroup?.reference ?? '';
    },
    isMade(latest, { name, icon, deviceReferences }) {
      const made = latest.groups.all.find(
        (profile) => profile.displayName === name && (!icon || profile.icon.reference === icon),
      );
      const isMissing = (device: string) =>
        isOutstanding({ reference: device, selected: true }, made?.reference ?? '', latest);
      // If only devices are missing, the next press adds them to this profile.
      if (made) reference.current = made.reference;
      return !!made && !deviceReferences.some(isMissing);
    },
    onSuccess: [showProfile],
  });

  function create(deviceReferences: string[]) {
    atPress.current = {
      isFirst: atPress.current?.isFirst ?? !hub?.groups.size,
      created: {
        groupName,
        avatarID,
        selectedDevices: deviceReferences.filter((device) => hub?.findDeviceBy(device)?.isOnline),
        isSelectedDevices: deviceReferences.length > 0,
      },
    };
    creation.mutate(deviceReferences);
  }

  return { create, creation };
}
