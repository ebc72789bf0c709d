import { createProfile } from 'config/copy/homeWifi/profiles';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { steps, useNetworkChange } from 'hubs/broadband/network/changes';
import type { Hub } from 'hubs/broadband/network/model';
import { useRef } from 'react';
import { showPage } from '../showPage';
import type { CreatedProfile, NewProfile } from './newProfile';
import { useCreateProfileOnce } from './useCreateProfileOnce';

/**
 * Creates a profile. Then opens a success screen if this is the customer's first profile or part of
 * the onboarding, and the new profile's page otherwise.
 */
export function useCreateProfile({ groupName, avatarID = '' }: NewProfile, hub?: Hub) {
  // Stored when the button is pressed, because after the request the hub already includes the new
  // profile and no longer shows whether it was the first one.
  const atPress = useRef<{ isFirst: boolean; created: CreatedProfile }>(undefined);

  const showProfile: steps.Step<{ data?: string }> = ({ data: groupReference = '', ...tools }) => {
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

  const creation = useNetworkChange(useCreateProfileOnce, {
    // `useCreateProfileOnce` has already looked for the profile.
    isMade: () => false,
    onSuccess: [steps.refetchHub, showProfile],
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
    creation.mutate({ name: groupName, icon: avatarID, deviceReferences });
  }

  return { create, creation };
}
