import { groups } from 'config/copy/homeWifi/profiles';
import { useDeleteDeviceGroupsMutation } from 'core/operations/homeWifi/deleteDeviceGroups.generated';
import { useEditProfileMutation } from 'core/operations/homeWifi/editProfile.generated';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { steps, useNetworkChange } from 'hubs/broadband/network/changes';
import { showPage } from '../showPage';

const texts = groups.editProfileDetails;

export const useEditProfile = () =>
  useNetworkChange(useEditProfileMutation, {
    onSuccess: [
      steps.refetchHub,
      steps.close,
      steps.trackSuccess(sections.profileUpdated),
      steps.toast(texts.successToastMessage),
    ],
  });

const afterDeletion: steps.Step[] = [
  steps.trackSuccess(sections.profileDeleted),
  ({ navigation }) => showPage(navigation, ScreenNames.CORV_PROFILES_SCREEN),
  steps.toast(texts.deleteProfileSuccessToastMessage),
];

export const useDeleteProfile = () =>
  useNetworkChange(useDeleteDeviceGroupsMutation, {
    onSuccess: [steps.refetchHub, ...afterDeletion],
    once: {
      isMade: (hub, { references }) =>
        ![references].flat().some((reference) => hub.findProfileBy(reference)),
      onFound: afterDeletion,
    },
  });
