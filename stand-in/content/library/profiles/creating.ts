import type { ContentFormField } from 'core/content/model';
import { avatarsPod, page, publish } from '../../editor';

const leaveProfile = {
  heading: 'Leave without this profile?',
  body: 'It hasn’t been created yet, so what you’ve chosen will be lost.',
  buttons: { '.cancel': 'Keep going', '.confirm': 'Leave' },
};

const leaveSetUp = {
  heading: 'Finish setting up later?',
  body: 'This profile won’t be saved. You can create one at any time from the Broadband tab.',
  buttons: { '.cancel': 'Keep going', '.confirm': 'Finish later' },
};

export const introducingProfiles = page('zuviz3.corvIntroducingProfiles', {
  title: 'Profiles',
  pods: {
    'zuviz3.corvIntroducingProfiles': {
      heading: 'A profile for everyone at home',
      media: { 'zuviz3.corvIntroducingProfiles': 'family' },
      sections: {
        '.tick1': 'Keep each person’s phone, tablet and console together',
        '.tick2': 'Pause them all with one tap when dinner’s ready',
        '.tick3': 'Set regular downtime for homework and bed',
      },
      buttons: { create: 'Get started' },
    },
  },
});

export const profileNameField = publish<ContentFormField>('formField', {
  key: 'zuviz3.corvGroupName',
  title: 'Profile name',
  label: 'Profile name',
  placeholder_text: 'Sam, or The kids',
  validation: [
    { keys: ['required'], message: 'Please give this profile a name' },
    { keys: ['name'], message: 'You already have a profile with this name' },
  ],
});

export const personaliseProfile = page('zuviz3.corvPersonaliseGroup', {
  title: 'New profile',
  pods: {
    ...avatarsPod,
    'zuviz3.corvSetupProfile': {
      sub_heading: 'Who is it for?',
      body: 'It can be one person, or a few who share their devices.',
    },
    'zuviz3.corvPersonaliseGroup': {
      sub_heading: 'Pick a picture',
      body: 'It helps you spot them at a glance.',
      buttons: { next: 'Next' },
    },
    '.abortAlert': leaveProfile,
    '.onboard.alert': leaveSetUp,
  },
});

export const createProfile = page('zuviz3.createGroup', {
  title: 'Choose devices',
  pods: {
    'zuviz3.createGroup': {
      sections: {
        'assign-devices': {
          heading: 'Which devices does %%profile%% use?',
          sub_heading: 'They’ll follow this profile’s pauses and downtime.',
          buttons: { 'empty-device': 'There are no devices without a profile just now.' },
        },
        'reassign-devices': {
          heading: 'In other profiles',
          sub_heading: 'A device has one profile at a time. Tick it to move it to %%profile%%.',
        },
        help: 'Can’t see the device you’re looking for?',
      },
      buttons: {
        'zuviz3.createGroupHelp.createProfileCta': { text: 'Create profile', active: 'Creating' },
        'zuviz3.createGroupHelp.saveLaterCta': { text: 'Add devices later', active: 'Creating' },
      },
    },
    '.reassignAlert': {
      heading: 'Move to %%profile%%?',
      body: 'Any device you’ve ticked from another profile will leave it, and stop following its pauses and downtime.',
      buttons: { '.cancel': 'Not now', '.confirm': 'Move' },
    },
    '.alertPod.exitAlert': leaveProfile,
    '.alertPod.onboardingAlert': leaveSetUp,
  },
});

const afterSetUp = (wayOut: string) => ({
  body: 'Would you like to give them a bedtime, or a quiet hour for homework? It only takes a minute.',
  buttons: { '.createschedule': 'Set up downtime', '.skip': 'Skip for now' },
  sections: {
    '.nodevices': {
      sub_heading: 'That’s your WiFi set up',
      body: 'Once their devices have joined the WiFi, you can add them from the profile’s page.',
      buttons: { '.gotoBroadbandHome': wayOut },
    },
  },
});

export const profileCreated = page('zuviz3.corvProfileUpdatedSuccessScreen', {
  title: 'Profile created',
  pods: {
    ...avatarsPod,
    'zuviz3.corvProfileUpdatedSuccessScreen': {
      sections: {
        '.tick1': 'Pause their WiFi whenever you need to',
        '.tick2': 'Add downtime for homework or bed',
        '.tick3': 'Change their devices at any time',
      },
      buttons: { continue: 'Go to profile' },
    },
    '.onboarding': afterSetUp('Go to Broadband'),
    '.resume': afterSetUp('Back to my checklist'),
  },
});
