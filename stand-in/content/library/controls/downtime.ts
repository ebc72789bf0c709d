import { avatarsPod, leaveAlert, page } from '../../editor';

const askToLeave = (heading: string, body: string) => ({
  heading,
  body,
  buttons: { '.cancel': 'Stay here', '.confirm': 'Leave' },
});

const leaveSetUp = askToLeave(
  'Leave the set-up?',
  'Your profile is saved. You can add its downtime later, from the Broadband tab.',
);

const nameAndPicture = (pictureHint: string) => ({
  textInput: {
    heading: 'What’s this downtime for?',
    sub_heading: 'Give it a name the whole family will recognise.',
  },
  IconSelect: { heading: 'Choose a picture', sub_heading: pictureHint },
});

const daysAndTimes = {
  heading: 'When is “{{scheduleName}}”?',
  sub_heading: 'This profile’s devices will go off your WiFi, and come back on by themselves.',
  sections: {
    selectDays: 'Which days?',
    selectTimeRange: 'What times?',
    pause: { sub_heading: 'Pause access at' },
    resume: { sub_heading: 'Resume access at' },
    overlaps: { sub_heading: 'It overlaps with' },
  },
};

export const introducingSchedules = page('zuviz3.corv.IntroducingSchedules', {
  title: 'Downtime',
  pods: {
    'zuviz3.corv.IntroducingSchedules': {
      heading: 'Time off screens, without the nagging',
      media: { 'zuviz3.corvIntroducingProfiles': 'bedtime' },
      sections: [
        'Switch off a profile’s WiFi for bedtime, homework or dinner',
        'Pick the days and times once, and it repeats every week',
        'Special occasion? Wake everything up with one tap',
      ],
      buttons: { create: 'Create a schedule' },
    },
    '.alert': askToLeave(
      'Leave downtime for now?',
      'You can set it up from the profile’s page whenever you like.',
    ),
  },
});

export const newSchedule = page('zuviz3.corv.PersonaliseSchedules', {
  title: 'New schedule',
  pods: {
    ...avatarsPod,
    'zuviz3.corv.PersonaliseSchedules': {
      sections: nameAndPicture('Each comes with suggested times, which you can change next.'),
      buttons: { next: 'Next' },
    },
    '.createschedule': {
      ...daysAndTimes,
      buttons: { '.createdowntimeschedule': { text: 'Create schedule', active: 'Creating' } },
    },
    '.alert': leaveAlert('This schedule won’t be created.'),
    '.onboard.alert': leaveSetUp,
  },
});

export const editSchedule = page('zuviz3.corv.EditScheduleDetails', {
  title: 'Edit schedule',
  pods: {
    ...avatarsPod,
    'zuviz3.corv.EditScheduleDetails': {
      sections: nameAndPicture('A new picture won’t change your days or times.'),
      buttons: { next: 'Next', delete: 'Delete schedule' },
    },
    '.SetScreenTime': {
      ...daysAndTimes,
      buttons: { '.savechanges': { text: 'Save changes', active: 'Saving' }, cancel: 'Cancel' },
    },
    '.alert': leaveAlert('The schedule will stay as it was.'),
    '.onboard.alert': leaveSetUp,
  },
});

const scheduleIsSet = 'Downtime is set for {{profileName}}';

export const scheduleSummary = page('corv.onboardingScheduleSummary.modal', {
  title: 'Downtime is set',
  pods: {
    ...avatarsPod,
    '.pod': {
      heading: scheduleIsSet,
      body: 'That’s your home WiFi ready. You’ll find profiles and schedules in the Broadband tab.',
      buttons: { '.cta': 'Finish' },
    },
    '.resumePod': { heading: scheduleIsSet, buttons: { '.cta': 'Done' } },
  },
});
