export const hubOnboarding = {
  title: 'Orvo Hub Installation',
  closeModal: {
    title: 'Exit installation',
    body: 'Are you sure you want to exit?',
    cancel: 'Cancel',
    continue: 'Continue',
  },
  portPlaceholder: 'Select a port to enlarge',
} as const;

export const hubActivation = {
  finish: 'Finish',
  or: 'or',
  notificationsTitle: 'Enable Notifications',
} as const;

export const registerPodSerial = {
  serialNumberFieldText: 'Serial number',
  validation: { message: 'Invalid serial number' },
  successToastMessage: 'Serial number registered',
} as const;

export const selectPodSerial = { successToastMessage: 'Serial number registered' } as const;

export const podRename = {
  textInput: 'Pod name',
  validation: {
    nameTooLong: 'Your pod name cannot be more than 20 characters',
    nameAlreadyExists: 'This pod name has already been taken. Please choose a different pod name.',
  },
  successToastMessage: 'Pod updated',
} as const;

export const podSuccess = { finish: 'Finish' } as const;
