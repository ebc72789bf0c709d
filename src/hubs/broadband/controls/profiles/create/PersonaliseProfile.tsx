import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod, PodText } from 'content/pod';
import { AboveKeyboard } from 'design/frames';
import { Section } from 'design/press';
import { elements, screens, sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { ProfileIconTypeArray } from 'hubs/broadband/network/model';
import { View } from 'react-native';
import { useCorvNavigation } from '../../../network/opening';
import { ModalForm } from '../../../network/views/ModalForm';
import { AvatarSelector } from '../../avatars/AvatarSelector';
import { ProfileNameInput } from '../name/ProfileNameInput';
import { useNewProfileForm } from './useNewProfileForm';

const entry = ScreenRegistry.CORV_PERSONALISE_PROFILE;

/** The first step of creating a profile: its name and avatar. */
export function PersonaliseProfile() {
  const { nav, goBack, close, isInOnboarding } = useCorvNavigation();
  const { form, field, frame } = useNewProfileForm();
  const { profileName, avatarSelection } = form.values;

  const place = isInOnboarding()
    ? {
        trackedScreen: screens.hubOnboardingProfilePersonalisation,
        // The close button ends the onboarding, so it asks for confirmation. The back arrow does
        // not, because it returns to an earlier step of the onboarding.
        alertPod: { podKey: '.onboard.alert', onConfirm: close },
        onGoBackHandle: () => goBack(),
      }
    : {
        trackedScreen: screens.profilePersonalisation,
        alertPod: form.isDirty ? { podKey: '.abortAlert' } : undefined,
      };

  const chooseDevices = () =>
    nav({
      screen: ScreenNames.CORV_CREATE_PROFILE_SCREEN,
      params: {
        groupName: profileName.trim(),
        avatarID: avatarSelection,
        isSelectedDevices: false,
      },
    });

  const next = (
    <Pod podKey={entry.cmsKey}>
      <PodButton
        ctaKey="next"
        disabled={!form.isValid}
        analyticsElement={elements.confirmPersonaliseProfile}
        onPress={chooseDevices}
      />
    </Pod>
  );

  return (
    <AboveKeyboard>
      <CmsModal
        {...frame}
        {...place}
        cmsKey={entry}
        trackedAlertSection={sections.personaliseProfileDialog}
      >
        <Section name={sections.personaliseProfile}>
          <ModalForm buttons={next}>
            <Question podKey="zuviz3.corvSetupProfile" />
            <ProfileNameInput
              title={field?.label}
              placeholder={field?.placeholder_text}
              value={profileName}
              error={form.errors.profileName}
              analyticsElement={elements.createProfileNameInput}
              onChangeText={(name) => form.setValue('profileName', name)}
            />
            <Question podKey={entry.cmsKey} />
            <AvatarSelector
              avatars={ProfileIconTypeArray}
              avatarSelection={avatarSelection}
              setAvatarSelection={(avatar) => form.setValue('avatarSelection', avatar)}
            />
          </ModalForm>
        </Section>
      </CmsModal>
    </AboveKeyboard>
  );
}

const Question = ({ podKey }: { podKey: string }) => (
  <Pod podKey={podKey}>
    <View>
      <PodText
        component="sub_heading"
        type="body1"
        bold
        accessibilityRole="header"
        aria-level={2}
      />
      <PodText component="body" type="body2" />
    </View>
  </Pod>
);
