import { failures } from 'config/copy/homeWifi/errors';
import { groups } from 'config/copy/homeWifi/profiles';
import { useDeleteDeviceGroupsMutation } from 'core/operations/homeWifi/deleteDeviceGroups.generated';
import { useEditProfileMutation } from 'core/operations/homeWifi/editProfile.generated';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { type FormEdit, mergeEdit, steps, useNetworkChange } from 'hubs/broadband/network/changes';
import { type DeviceProfile, type Hub, ProfileIconTypeArray } from 'hubs/broadband/network/model';
import { showPage } from '../showPage';

const texts = groups.editProfileDetails;

/** Returns the fields that the customer can edit. */
export const readLooks = (profile?: DeviceProfile) => ({
  profileName: profile?.displayName ?? '',
  avatarSelection: profile?.icon.reference || ProfileIconTypeArray[0].identifier,
});

type Looks = ReturnType<typeof readLooks>;

const isSameName = (one: string, other: string) => one.trim() === other.trim();

export const useEditProfile = (reference: string) =>
  useNetworkChange({
    name: `profile ${reference}`,
    failure: failures.editProfile,
    send: useEditProfileMutation().mutateAsync,
    apply(hub: Hub, edit: FormEdit<Looks>) {
      const profile = hub.findProfileBy(reference);
      if (!profile) throw new steps.OutdatedChange(texts.alreadyDeleted);
      const { profileName: name, avatarSelection } = mergeEdit(readLooks(profile), edit);
      if (!isSameName(name, profile.displayName) && hub.groups.isExistingGroupName(name)) {
        throw new steps.OutdatedChange(texts.error.nameAlreadyExists);
      }
      return { editProfileInput: { reference, name, icon: { iconReference: avatarSelection } } };
    },
    isMade(hub, { editProfileInput: { name, icon } }) {
      const stored = readLooks(hub.findProfileBy(reference));
      return isSameName(stored.profileName, name) && stored.avatarSelection === icon?.iconReference;
    },
    onSuccess: [
      steps.close,
      steps.trackSuccess(sections.profileUpdated),
      steps.toast(texts.successToastMessage),
    ],
  });

export const useDeleteProfile = (reference: string) =>
  useNetworkChange({
    name: `profile ${reference}`,
    kind: 'deletion',
    failure: failures.deleteProfile,
    send: useDeleteDeviceGroupsMutation().mutateAsync,
    isMade: (hub) => !hub.findProfileBy(reference),
    onSuccess: [
      steps.trackSuccess(sections.profileDeleted),
      ({ navigation }) => showPage(navigation, ScreenNames.CORV_PROFILES_SCREEN),
      steps.toast(texts.deleteProfileSuccessToastMessage),
    ],
  });
