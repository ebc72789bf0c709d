import { groups } from 'config/copy/homeWifi/profiles';
import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod, type PodHelpers, PodText } from 'content/pod';
import { useForm } from 'design/forms/useForm';
import { AboveKeyboard } from 'design/frames';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { getLeaveAlert } from 'hubs/broadband/network/changes';
import { ProfileIconTypeArray } from 'hubs/broadband/network/model';
import { useHubPage } from 'hubs/broadband/network/provider';
import { View } from 'react-native';
import { useCorvNavigation } from '../../../network/opening';
import { useLastWhileLeaving } from '../../../network/opening/useLastWhileLeaving';
import { ModalForm } from '../../../network/views/ModalForm';
import { AvatarSelector } from '../../avatars/AvatarSelector';
import { ProfileMissing } from '../details/ProfileMissing';
import { ProfileNameInput } from '../name/ProfileNameInput';
import { profileNameSchema } from '../name/profileNameSchema';
import { readLooks, useDeleteProfile, useEditProfile } from './useProfileChanges';

type Props = { route: { params?: { groupReference?: string } } };

const entry = ScreenRegistry.CORV_EDIT_PROFILE_DETAILS_MODAL;
const deleteAlert = `${entry.cmsKey}.pod.delete.alert`;
const { inputHelpText, error } = groups.editProfileDetails;
const heading = { type: 'screenHeading', accessibilityRole: 'header', 'aria-level': 2 } as const;

/** Edits a profile's name and avatar, or deletes the profile. */
export function EditProfileDetailScreen({ route }: Props) {
  const { groupReference: reference = '' } = route.params ?? {};
  const { goBack } = useCorvNavigation();
  const { hub, frame } = useHubPage({ isHubOptional: true });
  const profile = useLastWhileLeaving(hub?.findProfileBy(reference));

  const { values, errors, isValid, isDirty, setValue } = useForm(
    profileNameSchema(error.nameTooShort, error.nameAlreadyExists, hub?.groups, profile),
    readLooks(profile),
    reference,
  );

  const edit = useEditProfile(reference);
  const deletion = useDeleteProfile(reference);
  const save = () => edit.mutate({ loaded: readLooks(profile), chosen: values });
  const remove = () => deletion.mutate({ references: [reference] });
  // While the customer deletes the profile here, the form stays.
  const isMissing = !!hub && !profile && !deletion.isPending;

  const renderButtons = (cancel: () => void, { getAlert }: PodHelpers) => (
    <>
      <PodButton
        ctaKey=".confirmChanges"
        component="spinner"
        disabled={!isValid || !isDirty}
        isActive={edit.isPending}
        analyticsElement={elements.confirmEditProfile}
        onPress={save}
      />
      <PodButton
        ctaKey=".cancelChanges"
        type="secondary"
        analyticsElement={elements.cancelEditProfile}
        onPress={cancel}
      />
      <PodButton
        ctaKey=".deleteProfileCTA"
        component="spinner"
        type="plain"
        isActive={deletion.isPending}
        analyticsElement={elements.deleteProfile}
        onPress={() => getAlert(deleteAlert, remove, sections.deleteProfileDialog)}
      />
    </>
  );

  return (
    <AboveKeyboard>
      <CmsModal
        {...frame}
        cmsKey={entry}
        alertPod={isDirty && !isMissing ? getLeaveAlert('.pod.alert', edit, deletion) : undefined}
        trackedAlertSection={sections.editProfileDialog}
      >
        {({ close }) =>
          isMissing ? (
            <ProfileMissing />
          ) : (
            <Pod podKey=".pod.content" analyticsName={sections.editProfile}>
              {(pod) => (
                <ModalForm buttons={renderButtons(() => close(goBack), pod)}>
                  <PodText component="heading" {...heading} />
                  <ProfileNameInput
                    title={inputHelpText}
                    value={values.profileName}
                    error={errors.profileName}
                    analyticsElement={elements.renameProfileInput}
                    onChangeText={(name) => setValue('profileName', name)}
                  />
                  <View>
                    <PodText component="sub_heading" {...heading} />
                    <PodText component="body" type="body2" />
                  </View>
                  <AvatarSelector
                    avatars={ProfileIconTypeArray}
                    avatarSelection={values.avatarSelection}
                    setAvatarSelection={(avatar) => setValue('avatarSelection', avatar)}
                  />
                </ModalForm>
              )}
            </Pod>
          )
        }
      </CmsModal>
    </AboveKeyboard>
  );
}
