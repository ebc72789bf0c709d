export const downtimeSchedules = {
  noSchedules: {
    heading: (profileName: string) => `${profileName} has no upcoming schedules`,
    subheading:
      "Create downtime schedules for when you'd like to disconnect this profile's devices from the WiFi. Perfect for meal times and bedtimes.",
    CTA: 'Create a downtime schedule',
    noDevices: 'Assign devices to this profile in order to create downtime schedules.',
  },
  hasSchedules: {
    heading: 'Downtime schedules:',
    CTA: 'Create another schedule',
  },
  personaliseSchedule: {
    inputHelpText: 'Schedule name',
    offTheShelfScheduleNames: {
      DOWNTIME_AVATAR_1: 'Study time',
      DOWNTIME_AVATAR_2: 'Meal time',
      DOWNTIME_AVATAR_3: 'Anytime',
      DOWNTIME_AVATAR_4: 'Bedtime',
    },
    deleteAlert: {
      areYouSure: 'Permanently delete schedule?',
      cancelChanges: 'This will remove the schedule from this profile.',
      cancel: 'Cancel',
      continue: 'Confirm',
    },
    deletingCTA: 'Deleting',
    successToastMessage: 'Schedule deleted',
  },
  setScreenTime: {
    noDaysSelected: 'Please select at least one day',
    scheduleClash: {
      overlap: "There's an overlap with another schedule. Adjust the times so they don't conflict.",
      sameTime:
        "Pause and resume times cannot be the same. Adjust the times so they don't conflict.",
    },
    modalTimeSelect: {
      pauseAt: {
        header: 'Pause access at:',
        button: 'Confirm',
      },
      resumeAt: {
        header: 'Resume access at:',
        button: 'Confirm',
      },
    },
    alreadyDeleted: 'This schedule has been deleted. To use it again, create a new one.',
    createSuccessToastMessage: 'Schedule created',
    editSuccessToastMessage: 'Schedule updated',
  },
} as const;

export const downtime = {
  shortDays: {
    MONDAY: 'Mo',
    TUESDAY: 'Tu',
    WEDNESDAY: 'We',
    THURSDAY: 'Th',
    FRIDAY: 'Fr',
    SATURDAY: 'Sa',
    SUNDAY: 'Su',
  },
  everyDay: 'Every day',
  active: 'Active',
  scheduleAccessibilityLabel: (name: string, time: string, days: string) =>
    `Schedule for ${name} from ${time} on ${days}`,
  personalise: {
    error: {
      nameTooShort: 'Please enter a schedule name',
      nameTooLong: (maximum: number) =>
        `The schedule name cannot be more than ${maximum} characters`,
      nameAlreadyExists:
        'This schedule name has already been taken. Please choose a different name.',
    },
  },
} as const;
